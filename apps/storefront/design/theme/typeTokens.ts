import { LETTER_SPACING, type TextWeight, TYPE_FACES, TYPE_RAMP, type TypeCategory } from '../text/typeRamp';

type Stem = (typeof TYPE_RAMP)[TypeCategory][0];
type Style = `text-${Stem}` | `text-${Stem}-${TextWeight}`;

export type TypeTokens = Record<`${Style}-font-family`, string> &
  Record<`${Style}-${'font-size' | 'line-height' | 'letter-spacing'}`, number>;

/** "text-body-1-bold-font-size" and the like; without a weight, the regular one. */
export const TYPE_TOKENS = Object.fromEntries(
  Object.values(TYPE_RAMP).flatMap(([stem, fontSize, lineHeight]) =>
    [
      ['', TYPE_FACES.regular],
      ...Object.entries(TYPE_FACES).map(([weight, face]) => [`-${weight}`, face]),
    ].flatMap(([weight, face]) => [
      [`text-${stem}${weight}-font-family`, face],
      [`text-${stem}${weight}-font-size`, fontSize],
      [`text-${stem}${weight}-line-height`, lineHeight],
      [`text-${stem}${weight}-letter-spacing`, LETTER_SPACING],
    ]),
  ),
) as TypeTokens;
