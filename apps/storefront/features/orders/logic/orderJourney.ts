import type { Order, OrderStatus } from '../data/Order';

/** The steps of an order, each with its title before and after it is done. */
export const ORDER_JOURNEY = [
  { key: 'PENDING', activeState: 'Order confirmation pending', completedState: 'Order confirmed' },
  { key: 'ACCEPTED', activeState: 'Order being processed', completedState: 'Order packed' },
  { key: 'READY_FOR_PICKUP', activeState: 'Order ready for dispatch', completedState: 'Order dispatched' },
  { key: 'IN_TRANSIT', activeState: 'Order in transit', completedState: 'Order in transit' },
  { key: 'DELIVERED', activeState: 'Order delivered', completedState: 'Order delivered' },
] as const satisfies { key: OrderStatus; activeState: string; completedState: string }[];

/** Only goods are sent. */
export const isOnJourney = ({ status, orderType = 'PHYSICAL' }: Pick<Order, 'status' | 'orderType'>) =>
  orderType === 'PHYSICAL' && ORDER_JOURNEY.some(({ key }) => key === status);
