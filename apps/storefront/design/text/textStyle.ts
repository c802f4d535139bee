import { fontStyle } from '@foundation/text/fontStyle';
import { type TextVariant, typography } from '@foundation/theme/typography';
import type { TextStyle } from 'react-native';
import { LETTER_SPACING, type TextWeight, TYPE_FACES, TYPE_RAMP, type TypeCategory } from './typeRamp';

export type TextCategory = TypeCategory | TextVariant;

const styles = new Map<string, TextStyle>();

/** The face and size of a category; worked out on its first use. */
export function textStyle(category: TextCategory, weight?: TextWeight) {
  const key = `${category} ${weight}`;
  const style = styles.get(key) ?? compute(category, weight);
  styles.set(key, style);
  return style;
}

function compute(category: TextCategory, weight?: TextWeight): TextStyle {
  const isOwn = Object.hasOwn(TYPE_RAMP, category);
  if (!isOwn && Object.hasOwn(typography, category)) {
    const font = fontStyle(typography[category as TextVariant]);
    return weight ? { ...font, fontFamily: TYPE_FACES[weight] } : font;
  }
  const [, fontSize, lineHeight] = TYPE_RAMP[isOwn ? (category as TypeCategory) : 'b1'];
  return {
    fontFamily: TYPE_FACES[weight ?? 'regular'],
    fontSize,
    lineHeight,
    letterSpacing: LETTER_SPACING,
  };
}
