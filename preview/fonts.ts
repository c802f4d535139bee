import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { Figtree_800ExtraBold } from '@expo-google-fonts/figtree/800ExtraBold';
import { RobotoCondensed_500Medium } from '@expo-google-fonts/roboto-condensed/500Medium';
import { RobotoCondensed_600SemiBold } from '@expo-google-fonts/roboto-condensed/600SemiBold';
import { RobotoCondensed_700Bold } from '@expo-google-fonts/roboto-condensed/700Bold';
import { RobotoCondensed_900Black } from '@expo-google-fonts/roboto-condensed/900Black';
import { Sacramento_400Regular } from '@expo-google-fonts/sacramento/400Regular';
import { Asset } from 'expo-asset';

/** The host app's fonts by the names that the apps use, each with the free font that replaces it. */
const FACES: Record<string, number> = {
  'Gilroy-Medium-Rupee': Figtree_500Medium,
  'Gilroy-SemiBold-Rupee': Figtree_600SemiBold,
  'Gilroy-Bold-Rupee': Figtree_700Bold,
  'Gilroy-ExtraBold-Rupee': Figtree_800ExtraBold,
  'Gilroy Regular': Figtree_500Medium,
  'Gilroy Medium': Figtree_500Medium,
  'Gilroy Bold': Figtree_700Bold,
  'Gilroy Black': Figtree_800ExtraBold,
  'ProximaNovaCond-Medium': RobotoCondensed_500Medium,
  'Proxima Nova Condensed': RobotoCondensed_500Medium,
  'ProximaNovaCond-Semibold': RobotoCondensed_600SemiBold,
  'ProximaNova-SemiBold': RobotoCondensed_600SemiBold,
  'ProximaNova-Black': Figtree_800ExtraBold,
  'ProximaNovaCond-Bold': RobotoCondensed_700Bold,
  'ProximaNovaCond-Black': RobotoCondensed_900Black,
  'Sacramento Regular': Sacramento_400Regular,
};

/** Settles when all fonts have loaded, so that no text changes its width later. */
export const fontsLoaded = Promise.allSettled(
  Object.entries(FACES).map(([name, file]) => {
    // Each font has a single weight. The range keeps the browser from making it bolder when a style asks for
    // more.
    const face = new FontFace(name, `url(${Asset.fromModule(file).uri})`, { weight: '100 900' });
    document.fonts.add(face);
    return face.load();
  }),
);
