import type { Order } from '@storefront/features/orders/data/Order';

/** The order exists, but its payment could not be started. */
export class PaymentError extends Error {
  override readonly name = 'PaymentError';

  constructor(
    message: string,
    /** As it stands now. */
    readonly order: Order,
    /** Set when the gateway may have taken the payment all the same: only the server can tell. */
    readonly transactionInDoubt?: string,
  ) {
    super(message);
  }
}
