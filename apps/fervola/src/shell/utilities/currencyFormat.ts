/** 1234567.5 → "12,34,568". A text that names no number, such as "Free", stays as it is. */
export function currencyFormat(amount: number | string | boolean | null | undefined, digits = 0) {
  if (typeof amount === 'number' && !Number.isNaN(amount)) {
    return amount.toFixed(digits).replace(/\B(?=(\d\d)+\d(?!\d))/g, ',');
  }
  return amount !== undefined && Number.isNaN(Number(amount)) ? String(amount) : undefined;
}
