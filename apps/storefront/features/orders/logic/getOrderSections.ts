import type { Order, OrderStatus } from '../data/Order';

const ACTIVE: readonly OrderStatus[] = [
  'PENDING',
  'ACCEPTED',
  'INITIATED',
  'IN_TRANSIT',
  'READY_FOR_PICKUP',
  'TRANSACTION_FAILED',
  'TRANSACTION_IN_PROGRESS',
];

type OrderSection = { active: boolean; title: string; data: Order[] };

/** Splits the orders into those under way and finished ones; an empty section is left out. */
export function getOrderSections(orders: readonly Order[] = []): OrderSection[] {
  const isActive = ({ status }: Order) => ACTIVE.includes(status);
  return [
    { active: true, title: 'Active orders', data: orders.filter(isActive) },
    { active: false, title: 'Past orders', data: orders.filter(order => !isActive(order)) },
  ].filter(({ data }) => data.length);
}
