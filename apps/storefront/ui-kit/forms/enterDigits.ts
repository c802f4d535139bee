import { REGEX } from './REGEX';
import { removeSpaces } from './removeSpaces';

/**
 * The text of a digits-only field after a change. Blanks are removed first, so that a pasted "98765 43210"
 * fits; any other character, or one digit too many, leaves the field as it was. Don't set `maxLength` on such
 * a field, as it would count the blanks.
 */
export function enterDigits(typed: string, held: string, length: number): string {
  const digits = removeSpaces(typed);
  if (digits && !REGEX.OTP.test(digits)) return held;
  return digits.length > length && held.length === length ? held : digits.slice(0, length);
}
