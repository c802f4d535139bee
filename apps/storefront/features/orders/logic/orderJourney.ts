import type { OrderStatus } from '../data/Order';

/** The steps of an order, each with its title before and after it is done. */
export const ORDER_JOURNEY = [
  { key: 'PENDING', activeState: 'Order confirmation pending', completedState: 'Order confirmed' },
  { key: 'ACCEPTED', activeState: 'Order being processed', completedState: 'Order packed' },
  { key: 'READY_FOR_PICKUP', activeState: 'Order ready for dispatch', completedState: 'Order dispatched' },
  { key: 'IN_TRANSIT', activeState: 'Order in transit', completedState: 'Order in transit' },
  { key: 'DELIVERED', activeState: 'Order delivered', completedState: 'Order delivered' },
] as const satisfies { key: OrderStatus; activeState: string; completedState: string }[];

export const isOnJourney = (status: OrderStatus) => ORDER_JOURNEY.some(({ key }) => key === status);
