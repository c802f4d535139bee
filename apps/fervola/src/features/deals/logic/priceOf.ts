/** Rupees for all guests, exact to the paisa: 3 × 99.9 is 299.7. */
export const priceOf = (each: number, count: number) => Math.round(each * count * 100) / 100;
