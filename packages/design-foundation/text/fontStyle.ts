import { platformOS } from '@platform/platformOS';
import type { TextStyle } from 'react-native';
import type { FontSettings } from '../theme/typography';

/** The host app's font files, by family, weight and style. */
const FACES: Record<string, string> = {
  Gilroy_200_normal: 'Gilroy-Medium-Rupee',
  Gilroy_400_normal: 'Gilroy-SemiBold-Rupee',
  Gilroy_600_normal: 'Gilroy-SemiBold-Rupee',
  Gilroy_800_normal: 'Gilroy-ExtraBold-Rupee',
  Gilroy_Bold_700_normal: 'Gilroy-Bold-Rupee',
  ProximaNovaCond_400_normal: 'ProximaNovaCond-Medium',
  ProximaNovaCond_600_normal: 'ProximaNova-SemiBold',
  ProximaNovaCond_800_normal: 'ProximaNovaCond-Black',
  ProximaNovaCond_Black_800_normal: 'ProximaNovaCond-Black',
  ProximaNovaCond_Extrabold_700_normal: 'ProximaNovaCond-Bold',
};

/** Undefined for a font that the host doesn't have: the system font is used. */
const fontFace = (family: string, weight?: number): string | undefined => FACES[`${family}_${weight}_normal`];

const computed = new WeakMap<FontSettings, TextStyle>();

/** A typography entry as a text style; computed once per entry. */
export function fontStyle(settings: FontSettings, fallbackWeight?: number): TextStyle {
  const known = computed.get(settings);
  if (known) return known;

  const weight = settings.fontWeight ?? fallbackWeight;
  const style: TextStyle = {
    fontFamily: fontFace(settings.fontFamily, weight),
    fontSize: pixels(settings.fontSize),
    lineHeight: pixels(settings.lineHeight),
    letterSpacing: pixels(settings.letterSpacing),
    // Left out on Android, which would make a bold font even bolder.
    ...(platformOS !== 'android' && { fontWeight: settings.fontWeight as TextStyle['fontWeight'] }),
  };
  if (settings.fontWeight) computed.set(settings, style);
  return style;
}

/** The number in a text such as "13px". */
const pixels = (text: string) => Number.parseFloat(text);
