import { FONT_BOLD, FONT_MEDIUM, FONT_REGULAR } from './FontFamily';

export const TYPE_FACES = { regular: FONT_REGULAR, medium: FONT_MEDIUM, bold: FONT_BOLD } as const;

export type TextWeight = keyof typeof TYPE_FACES;

export const LETTER_SPACING = -0.3;

/** Category → stem of its theme tokens, font size, line height. */
export const TYPE_RAMP = {
  h1: ['heading-1', 28, 34],
  h2: ['heading-2', 24, 30],
  h3: ['heading-3', 20, 26],
  h4: ['heading-4', 18, 24],
  h5: ['heading-5', 16, 20],
  s1: ['subheader-1', 18, 22],
  s2: ['subheader-2', 16, 20],
  s3: ['subheader-3', 14, 18],
  b1: ['body-1', 16, 20],
  b2: ['body-2', 14, 18],
  b3: ['body-3', 13, 16],
  b4: ['body-4', 11, 14],
  btn1: ['button-1', 20, 24],
  btn2: ['button-2', 18, 20],
  btn3: ['button-3', 16, 20],
  btn4: ['button-4', 14, 18],
  btn5: ['button-5', 13, 16],
} as const;

export type TypeCategory = keyof typeof TYPE_RAMP;
