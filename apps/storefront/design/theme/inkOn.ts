import { hexToRGB } from './hexToRGB';
import { white } from './plainColors';

const DARK = '#02060C';
/** Enough for a bold label, and few brand colours fall short of it. */
const LEAST_CONTRAST = 2.5;

/** White, or dark where a store's colour is too light for it. */
export function inkOn(fill: string) {
  const { red, green, blue } = hexToRGB(fill);
  const light = 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
  return 1.05 / (light + 0.05) >= LEAST_CONTRAST ? white : DARK;
}

const linear = (channel: number) => (channel / 255) ** 2.2;
