import type { Order, OrderStatus } from './Order';

const UNPAID: OrderStatus[] = [
  'INITIATED',
  'TRANSACTION_IN_PROGRESS',
  'TRANSACTION_FAILED',
  'PAYMENT_FAILED',
];

/** Ids of orders whose money has come, as the server said to this run of the app; it may confirm them later. */
export const paidOrders = new Set<string>();

export const isAwaitingPayment = ({ id, status }: Pick<Order, 'id' | 'status'>) =>
  UNPAID.includes(status) && !paidOrders.has(id);

/** Goods are held for a while only: an order for them that was never paid is over. */
export const canBePaid = (order: Pick<Order, 'id' | 'status' | 'orderType'>) =>
  isAwaitingPayment(order) &&
  !(order.status === 'PAYMENT_FAILED' && (order.orderType ?? 'PHYSICAL') === 'PHYSICAL');
