import type { Order, OrderStatus } from './Order';

const UNPAID: OrderStatus[] = [
  'INITIATED',
  'TRANSACTION_IN_PROGRESS',
  'TRANSACTION_FAILED',
  'PAYMENT_FAILED',
];

export const isAwaitingPayment = ({ status }: Pick<Order, 'status'>) => UNPAID.includes(status);
