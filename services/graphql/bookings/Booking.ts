import type { Purchase } from '../carts/Cart.ts';
import { type Price, priceOf } from '../carts/price.ts';
import { dayAfter } from '../days.ts';
import { RESTAURANTS, restaurantOf } from '../restaurants.ts';

/** An order: a booking, or a restaurant's bill that was paid. */
export type Booking = {
  orderId: string;
  restaurantId: string;
  price: Price;
  purchase?: Purchase;
  status: 'Confirmed' | 'Cancelled' | 'Redeemed' | 'Paid';
};

let lastOrder = 150_220_410_000_100;
export const newOrderId = () => String(++lastOrder);

const named = (name: string) => RESTAURANTS.find(restaurant => restaurant.name === name)?.id ?? '';

/** What every known shopper has booked before the first visit. */
export function firstBookings(): Booking[] {
  const [table, cover] = [named('Kasoori Rasoi'), named('Monsoon Table')];
  return [
    {
      orderId: newOrderId(),
      restaurantId: table,
      status: 'Confirmed',
      price: priceOf({ amount: 0 }),
      purchase: {
        category: 'RESERVATION',
        title: 'Table reservation',
        date: dayAfter(1),
        clock: '20:00',
        guests: 4,
      },
    },
    {
      orderId: newOrderId(),
      restaurantId: cover,
      status: 'Confirmed',
      price: priceOf({ amount: 98, hasTax: true }),
      purchase: {
        category: 'Pre-Book',
        title: 'Flat 35% off the whole bill',
        date: dayAfter(4),
        clock: '19:30',
        guests: 2,
      },
    },
    {
      orderId: newOrderId(),
      restaurantId: table,
      status: 'Paid',
      price: priceOf({ amount: 1860, discount: restaurantOf(table)?.discount ?? 0 }),
    },
  ];
}
