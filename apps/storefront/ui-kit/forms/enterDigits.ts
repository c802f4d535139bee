import { REGEX } from './REGEX';
import { removeSpaces } from './removeSpaces';

/**
 * What a field of digits holds after a change. Blanks go first, so that a pasted "98765 43210" fits; any other
 * character leaves the field as it was, and so does one more digit in a full field. Don't limit such a field by
 * `maxLength`, which would count the blanks.
 */
export function enterDigits(typed: string, held: string, length: number): string {
  const digits = removeSpaces(typed);
  if (digits && !REGEX.OTP.test(digits)) return held;
  return digits.length > length && held.length === length ? held : digits.slice(0, length);
}
