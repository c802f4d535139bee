import type { Order, OrderStatus } from './Order';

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

/** Goods are reserved for a short time only, so an unpaid order for them can't be paid later. */
export const canBePaid = (order: Pick<Order, 'id' | 'status' | 'orderType'>) =>
  isAwaitingPayment(order) &&
  !(order.status === 'PAYMENT_FAILED' && (order.orderType ?? 'PHYSICAL') === 'PHYSICAL');
