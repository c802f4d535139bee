import type { Order } from '@storefront/features/orders/data/Order';

/** The order exists, but its payment couldn't be started. */
export class PaymentError extends Error {
  override readonly name = 'PaymentError';

  constructor(
    message: string,
    /** The order's current state. */
    readonly order: Order,
    /** Set when the gateway may have taken the payment nevertheless: only the server knows. */
    readonly transactionInDoubt?: string,
  ) {
    super(message);
  }
}
