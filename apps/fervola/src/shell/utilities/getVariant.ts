import { typography } from '@foundation/theme/typography';
import { logNRCustomFervolaEvent } from '../analytics/logging';

type Variant = keyof typeof typography;

const isVariant = (name: string): name is Variant => Object.hasOwn(typography, name);

/**
 * Knows the theme's own variants only; the design layer's function of this name knows the font map's, too.
 */
export function getVariant(variant: string | null | undefined, fallback: Variant) {
  if (!variant) return fallback;
  if (isVariant(variant)) return variant;
  logNRCustomFervolaEvent('Variant', variant, 'Variant is not valid');
  return fallback;
}
