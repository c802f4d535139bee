/** What a cart's proceed button says: with something to pay, and with nothing. */
export const COPIES = {
  PROCEED_TO_PAYMENT: 'Proceed to payment',
  BUY_FOR_FREE: 'Buy now for free',
} as const;
