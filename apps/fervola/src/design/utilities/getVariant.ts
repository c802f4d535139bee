import { logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { isTextVariant, type TextVariant } from '../text/variants';

/** A text variant named by the server, or the fallback when `Text` can't draw it. */
export function getVariant(variant: string | null | undefined, fallback: TextVariant) {
  if (!variant) return fallback;
  if (isTextVariant(variant)) return variant;
  logNRCustomFervolaEvent('Variant', variant, 'Variant is not valid');
  return fallback;
}
