import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { isIOS } from '@fervola/shell/platformFlags';
import { FontWeight } from '@foundation/theme/FontWeight';
import type { TextStyle } from 'react-native';
import { typography } from '../theme/theme';
import { FontMap } from './FontMap';

/** The number in a size such as "13px", one point more on iOS; undefined without such a number. */
function getResponsiveSize(size?: string) {
  const points = Number(size?.split('px')[0]);
  if (!points) return undefined;
  return isIOS ? points + 1 : points;
}

type TypographyVariant = keyof typeof typography;
/** The names that `Text` can draw. */
export type TextVariant = TypographyVariant | keyof typeof FontMap;

// Variants also come from servers: "constructor" must not count as one.
export const isTypographyVariant = (variant: string): variant is TypographyVariant =>
  Object.hasOwn(typography, variant);
const isMappedVariant = (variant: string): variant is keyof typeof FontMap => Object.hasOwn(FontMap, variant);
export const isTextVariant = (variant: string): variant is TextVariant =>
  isTypographyVariant(variant) || isMappedVariant(variant);

const CONDENSED_FACES: Record<number, string> = {
  [FontWeight.medium]: 'ProximaNovaCond-Medium',
  [FontWeight.semibold]: 'ProximaNova-SemiBold',
  [FontWeight.bold]: 'ProximaNovaCond-Bold',
  [FontWeight.black]: 'ProximaNovaCond-Black',
};

function faceOf(family = '', weight = 0) {
  if (family === 'Gilroy_Bold') return FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD;
  if (family.includes('Proxima')) return CONDENSED_FACES[weight] ?? family;
  return FONT_CONSTANTS.BASIS_GROTESQUE_PRO_REGULAR;
}

function computeStyle(variant: string): TextStyle {
  if (isTypographyVariant(variant)) {
    const { fontFamily, fontWeight, fontSize } = typography[variant];
    return { fontFamily: faceOf(fontFamily, fontWeight), fontSize: getResponsiveSize(fontSize) };
  }
  if (!isMappedVariant(variant)) return { fontFamily: faceOf() };
  const { fontFamily, fontWeight, fontSize, ...spacing } = FontMap[variant];
  return {
    ...spacing,
    fontWeight: `${fontWeight}`,
    fontFamily: faceOf(fontFamily, fontWeight),
    fontSize: getResponsiveSize(fontSize),
  };
}

const computed = new Map<string, TextStyle>();

/** The app's own settings over the foundation's variant; computed once per variant. */
export function variantStyle(variant: string): TextStyle {
  const style = computed.get(variant) ?? computeStyle(variant);
  computed.set(variant, style);
  return style;
}
