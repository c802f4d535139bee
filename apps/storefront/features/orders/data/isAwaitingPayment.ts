import type { Order, OrderStatus } from './Order';
import type { ProductType } from './widgetOrderTexts';

const UNPAID: OrderStatus[] = [
  'INITIATED',
  'TRANSACTION_IN_PROGRESS',
  'TRANSACTION_FAILED',
  'PAYMENT_FAILED',
];

/** Ids of orders that the server has called paid in this run of the app, as it may confirm them later. */
export const paidOrders = new Set<string>();

export const isAwaitingPayment = ({ id, status }: Pick<Order, 'id' | 'status'>) =>
  UNPAID.includes(status) && !paidOrders.has(id);

/** Seconds after the order was placed in which a payment that failed can be repeated. */
const RETRY_WINDOW = 300;

/**
 * Milliseconds until the payment can no longer be repeated; negative afterwards. Limited, as the phone's
 * clock may be behind.
 */
export const retryTimeLeft = (createdAt = 0) =>
  Math.min((createdAt + RETRY_WINDOW) * 1000 - Date.now(), RETRY_WINDOW * 1000);

/**
 * A payment that was started and never confirmed counts as failed: it can be repeated for a while, then no
 * longer.
 */
export function effectiveStatus({ status, createdAt }: Pick<Order, 'status'> & { createdAt?: number }) {
  if (status !== 'INITIATED') return status;
  return retryTimeLeft(createdAt) > 0 ? 'TRANSACTION_FAILED' : 'PAYMENT_FAILED';
}

/** Goods are reserved for a short time only; anything else can be paid even after its payment has failed. */
export const isReserved = (orderType: ProductType = 'PHYSICAL') => orderType === 'PHYSICAL';

export const canBePaid = (order: Pick<Order, 'id' | 'status' | 'orderType' | 'createdAt'>) =>
  isAwaitingPayment(order) && !(effectiveStatus(order) === 'PAYMENT_FAILED' && isReserved(order.orderType));
