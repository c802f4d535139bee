import { hexToRGB } from '@storefront/design/theme/hexToRGB';

const LEAST_CONTRAST = 3;
const STEP = 10;

/** The perceived lightness of a colour, from 0 to 1. */
export function getLuminance(color: string) {
  const { red, green, blue } = hexToRGB(color);
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);
}

function linear(channel: number) {
  const part = channel / 255;
  return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
}

export function darkenColor(color: string, amount: number) {
  const { red, green, blue } = hexToRGB(color);
  const digits = [red, green, blue].map(channel =>
    Math.max(0, channel - amount)
      .toString(16)
      .padStart(2, '0'),
  );
  return `${color.startsWith('#') ? '#' : ''}${digits.join('')}`;
}

const SHORT_FORM = /^(#?)([0-9a-f])([0-9a-f])([0-9a-f])$/i;

/**
 * Darkens a seller's colour until white text on it is readable. A text that isn't a colour is returned
 * unchanged.
 */
export function checkColor(color: string): string {
  const full = color.replace(SHORT_FORM, '$1$2$2$3$3$4$4');
  const contrast = 1.05 / (getLuminance(full) + 0.05);
  return contrast < LEAST_CONTRAST ? checkColor(darkenColor(full, STEP)) : full;
}
