import { FontWeight } from './FontWeight';

/** Sizes are texts with "px", as the theme's users expect. */
export type FontSettings = {
  fontFamily: string;
  fontWeight?: number;
  fontSize: string;
  lineHeight: string;
  letterSpacing: string;
};

type Face = readonly [family: string, weight: number];
type Size = readonly [fontSize: number, lineHeight: number, letterSpacing?: number];

const REGULAR: Face = ['Gilroy', FontWeight.regular];
const MEDIUM: Face = ['Gilroy', FontWeight.medium];
const SEMIBOLD: Face = ['Gilroy', FontWeight.semibold];
const BOLD: Face = ['Gilroy_Bold', FontWeight.bold];
const BLACK: Face = ['Gilroy', FontWeight.black];
const CONDENSED: Face = ['ProximaNovaCond', FontWeight.medium];
const CONDENSED_SEMIBOLD: Face = ['ProximaNovaCond', FontWeight.semibold];
const CONDENSED_BOLD: Face = ['ProximaNovaCond_Extrabold', FontWeight.bold];
const CONDENSED_BLACK: Face = ['ProximaNovaCond', FontWeight.black];
const DISCOUNT: Face = ['ProximaNovaCond_Black', FontWeight.black];

const font = ([fontFamily, fontWeight]: Face, [size, line, spacing = -0.3]: Size): FontSettings => ({
  fontFamily,
  fontWeight,
  fontSize: `${size}px`,
  lineHeight: `${line}px`,
  letterSpacing: `${spacing}px`,
});

/** All combinations of sizes and fonts, named `<size><face>`. */
function family<S extends string, F extends string>(sizes: Record<S, Size>, faces: Record<F, Face>) {
  const variants = {} as Record<`${S}${F}`, FontSettings>;
  for (const size in sizes) {
    for (const face in faces) variants[`${size}${face}`] = font(faces[face], sizes[size]);
  }
  return variants;
}

export const typography = {
  ...family(
    { body_B1: [16, 20], body_B2: [14, 18], subheader_S1: [16, 20], subheader_S2: [14, 18] },
    { _Reg: REGULAR, _Med: MEDIUM, _Bold: BOLD },
  ),
  ...family({ body_B3: [13, 16] }, { _Reg: REGULAR, _Med: MEDIUM }),
  ...family(
    {
      header_H1: [28, 32],
      header_H2: [24, 28],
      header_H3: [20, 24],
      header_H4: [18, 22],
      header_H5: [16, 20],
    },
    { '': BOLD, _Reg: REGULAR, _Med: MEDIUM, _Black: BLACK },
  ),
  button_Text_BT1: font(SEMIBOLD, [20, 24]),
  button_Text_BT2: font(SEMIBOLD, [18, 20]),
  button_Text_BT3: font(SEMIBOLD, [16, 20]),
  button_Text_BT4: font(SEMIBOLD, [14, 18]),
  button_Text_BT5: font(SEMIBOLD, [13, 16, -0.1]),
  button_Text_BT4_Bold: font(BOLD, [14, 18]),
  button_Text_AC_BT1: font(SEMIBOLD, [12, 16]),
  allCaps_AC1: font(BOLD, [12, 16]),
  captionText: font(REGULAR, [10, 11]),
  tagText: font(BOLD, [11, 14]),
  discount_Header_H1: font(DISCOUNT, [24, 24, -0.4]),
  discount_Header_H2: font(DISCOUNT, [18, 18, -0.4]),
  discount_Header_H3: font(DISCOUNT, [16, 16, -0.4]),
  discount_Header_H4: font(DISCOUNT, [14, 14, -0.4]),
  discount_Subheader_S1: font(CONDENSED_BOLD, [12, 12]),
  discount_Subheader_S2: font(CONDENSED_BOLD, [11, 11]),
  discount_Body_B1: font(CONDENSED_SEMIBOLD, [11, 11, -0.4]),
  discount_Body_B2: font(CONDENSED_SEMIBOLD, [10, 10, -0.4]),
  discount_Body_B3: font(CONDENSED_SEMIBOLD, [9, 9, -0.4]),
  ...family(
    {
      'V2.heading1.neutral': [24, 30, -0.5],
      'V2.heading2.neutral': [20, 26, -0.5],
      'V2.heading3.neutral': [18, 23, -0.5],
      'V2.heading4.neutral': [16, 21, -0.5],
      'V2.body1.neutral': [16, 21],
      'V2.body2.neutral': [14, 18],
      'V2.body3.neutral': [13, 16],
      'V2.overline.neutral': [12, 16],
    },
    { '.regular': REGULAR, '.medium': MEDIUM, '.bold': BOLD, '.black': BLACK },
  ),
  ...family(
    {
      'V2.heading1.condensed': [24, 30, -0.4],
      'V2.heading2.condensed': [20, 26, -0.4],
      'V2.heading3.condensed': [18, 23, -0.4],
      'V2.heading4.condensed': [16, 21, -0.4],
      'V2.body1.condensed': [16, 21, -0.4],
      'V2.body2.condensed': [14, 18, -0.4],
      'V2.body3.condensed': [13, 16, -0.4],
      'V2.overline.condensed': [12, 16, -0.4],
    },
    { '.regular': CONDENSED, '.medium': CONDENSED, '.bold': CONDENSED_BOLD, '.black': CONDENSED_BLACK },
  ),
};

export type TextVariant = keyof typeof typography;
