import { logNRCustomFervolaEvent } from '../analytics/logging';

/** The number that a text begins with: "12.5 km" → 12.5. */
export function getNumberFromString(text?: string | null) {
  try {
    return Number.parseFloat(text ?? '') || 0;
  } catch (error) {
    // The server may send something else than a text.
    logNRCustomFervolaEvent('string_to_number_parse_error', JSON.stringify(error));
    return 0;
  }
}
