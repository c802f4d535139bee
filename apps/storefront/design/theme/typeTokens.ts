import { LETTER_SPACING, type TextWeight, TYPE_FACES, TYPE_RAMP, type TypeCategory } from '../text/typeRamp';

type Stem = (typeof TYPE_RAMP)[TypeCategory][0];
type Style = `text-${Stem}` | `text-${Stem}-${TextWeight}`;

export type TypeTokens = Record<`${Style}-font-family`, string> &
  Record<`${Style}-${'font-size' | 'line-height' | 'letter-spacing'}`, number>;

/** "text-body-1-bold-font-size" and the like; without a weight, the regular one. */
export const TYPE_TOKENS = {} as TypeTokens;

const FACES = [
  ['', TYPE_FACES.regular],
  ...Object.entries(TYPE_FACES).map(([weight, face]) => [`-${weight}`, face]),
];

for (const [stem, fontSize, lineHeight] of Object.values(TYPE_RAMP)) {
  for (const [weight, face] of FACES) {
    const style = `text-${stem}${weight}` as Style;
    TYPE_TOKENS[`${style}-font-family`] = face as string;
    TYPE_TOKENS[`${style}-font-size`] = fontSize;
    TYPE_TOKENS[`${style}-line-height`] = lineHeight;
    TYPE_TOKENS[`${style}-letter-spacing`] = LETTER_SPACING;
  }
}
