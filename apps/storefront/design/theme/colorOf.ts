import type { ThemeTokens } from './generateTheme';

export type ThemeColor = keyof {
  [Key in keyof ThemeTokens as ThemeTokens[Key] extends string ? Key : never]: string;
};

/** A colour of the theme, or any colour text as it stands. */
export type Color = ThemeColor | (string & {});

export function colorOf(theme: ThemeTokens, color: Color): string {
  const value = Object.hasOwn(theme, color) && theme[color as keyof ThemeTokens];
  return typeof value === 'string' ? value : color;
}
