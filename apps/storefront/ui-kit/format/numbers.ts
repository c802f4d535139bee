import { REGEX } from '../forms/REGEX';

export const VALID_MOBILE_NUMBER_LENGTH = 10;
export const VALID_PINCODE_LENGTH = 6;

/** True for a finite number, and for a text that contains nothing else. */
export function isNumber(value: unknown): value is number | string {
  if (typeof value === 'string') return value.trim() !== '' && Number.isFinite(Number(value));
  return typeof value === 'number' && Number.isFinite(value);
}

/** Returns false for anything but a number, so compare with `=== false` where 0 is valid. */
export const getNumber = (value: unknown) => isNumber(value) && Number(value);

/** A count as "950", "1.5K", "2.0M" or "3.1B". */
export function getNumberInShorthandFormat(value: unknown): string {
  const number = getNumber(value);
  if (!number) return '0';
  if (number < 0) return `-${getNumberInShorthandFormat(-number)}`;
  if (number < 1e3) return String(number);
  if (number < 1e6) return `${(number / 1e3).toFixed(1)}K`;
  if (number < 1e9) return `${(number / 1e6).toFixed(1)}M`;
  return `${(number / 1e9).toFixed(1)}B`;
}

/** Removes floating-point errors: 8.2 × 3 is 24.6, not 24.599999999999998, and 1000.3 − 1000 is 0.3. */
export const withoutNoise = (number: number) => Number(number.toFixed(6));

/**
 * Formats a price as "₹1,23,456.50". Paise are cut, never rounded up, and left out of whole amounts. A value
 * that isn't a number counts as 0.
 */
export function formatNumberWithIndianSystem(
  amount: unknown,
  { showRupeeSymbol = false }: { showRupeeSymbol?: boolean } = {},
) {
  const number = getNumber(amount) || 0;
  const [rupees = '', paise] = String(Math.abs(withoutNoise(number))).split('.');
  const sign = number < 0 ? '-' : '';
  const symbol = showRupeeSymbol ? '₹' : '';
  const grouped = rupees.replace(/\B(?=(\d{2})*\d{3}$)/g, ',');
  return `${sign}${symbol}${grouped}${paise ? `.${paise.slice(0, 2).padEnd(2, '0')}` : ''}`;
}

export const isValidMobileNumber = (text: string) =>
  text.length === VALID_MOBILE_NUMBER_LENGTH && REGEX.PHONE_NUMBER.test(text);

export const isValidPincode = (text: string) =>
  text.length === VALID_PINCODE_LENGTH && REGEX.PINCODE.test(text);
