import type { RGB } from './hexToRGB';

/** Each part from 0 to 1, the hue as a share of the full turn. */
export function rgbToHsl({ red, green, blue }: RGB): [hue: number, saturation: number, lightness: number] {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const max = Math.max(r, g, b);
  const range = max - Math.min(r, g, b);
  const lightness = max - range / 2;
  if (range === 0) return [0, 0, lightness];

  const saturation = range / (1 - Math.abs(2 * lightness - 1));
  const sixth = max === r ? ((g - b) / range + 6) % 6 : max === g ? (b - r) / range + 2 : (r - g) / range + 4;
  return [sixth / 6, saturation, lightness];
}
