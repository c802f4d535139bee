import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useTheme } from '@storefront/design/theme/useTheme';
import { DorivNavigatorId } from '@storefront/navigation/navigatorIds';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { useCallback } from 'react';
import { AuthModal } from './components/login/AuthModal';

const HOMES = ['DorivHome', 'Home'];

/** The storefront's own login as a screen. */
export function AuthScreen({ navigation, route }: NativeStackScreenProps<SharedRoutes, 'Auth'>) {
  const { value } = useTheme();
  const context = route.params?.context;
  // Read while drawing, as signing in removes this route before the login closes.
  const isAlone = !navigation.canGoBack();

  const leave = useCallback(() => {
    const home = navigation.getId() === DorivNavigatorId ? 'DorivHome' : 'Home';
    const front = navigation.getState().routes.at(-1);
    const isInFront = front?.key === route.key;
    if (!isAlone) return isInFront ? navigation.goBack() : undefined;
    // A screen that a link has opened meanwhile stays.
    if (isInFront || HOMES.includes(front?.name ?? ''))
      navigation.reset({ index: 0, routes: [{ name: home, params: { screen: context } }] } as never);
  }, [navigation, route.key, context, isAlone]);

  return (
    <>
      <FocusAwareStatusBar
        translucent
        backgroundColor={value['color-primary-light']}
        barStyle="dark-content"
      />
      <AuthModal fullscreen onClose={leave} />
    </>
  );
}
