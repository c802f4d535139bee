export const FontWeight = {
  regular: 200,
  medium: 400,
  semibold: 600,
  bold: 700,
  black: 800,
} as const;
