/** A voucher that is sold from `min` on goes there from none, and back to none below it. */
export function stepVoucher(count: number, isIncrement: boolean, min?: number | null) {
  const least = min ?? 0;
  if (isIncrement) return Math.max(count + 1, least);
  return count > least ? count - 1 : 0;
}
