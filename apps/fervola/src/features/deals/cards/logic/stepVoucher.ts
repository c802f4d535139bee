/** A voucher sold from `min` on goes from 0 to `min` at once, and from `min` back to 0. */
export function stepVoucher(count: number, isIncrement: boolean, min?: number | null) {
  const least = min ?? 0;
  if (isIncrement) return Math.max(count + 1, least);
  return count > least ? count - 1 : 0;
}
