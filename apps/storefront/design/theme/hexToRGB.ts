export type RGB = { red: number; green: number; blue: number };

/** Black for a text that is not six hexadecimal digits, "#" or not in front. */
export function hexToRGB(text: string): RGB {
  const digits = /^#?([0-9a-f]{6})$/i.exec(text)?.[1];
  const value = digits ? Number.parseInt(digits, 16) : 0;
  return { red: value >> 16, green: (value >> 8) & 255, blue: value & 255 };
}
