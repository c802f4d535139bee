/** The labels of a cart's proceed button: with an amount to pay, and without one. */
export const COPIES = {
  PROCEED_TO_PAYMENT: 'Proceed to payment',
  BUY_FOR_FREE: 'Buy now for free',
} as const;
