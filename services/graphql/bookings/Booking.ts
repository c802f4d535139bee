import type { Purchase } from '../carts/Cart.ts';
import { type Price, priceOf } from '../carts/price.ts';
import { dayAfter } from '../days.ts';
import { type Event, eventOf, vouchersOf } from '../deals/catalogue.ts';
import { RESTAURANTS, type Restaurant, restaurantOf } from '../restaurants.ts';

/** An order of the dining-out app: a booking, or a paid bill. */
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

/** Vouchers, which have no date. */
function boughtVouchers(restaurantId: string): Booking {
  const vouchers = vouchersOf(restaurantOf(restaurantId) as Restaurant)
    // Only vouchers of one section can be bought together.
    .filter(({ section }) => section === 'Any evening')
    .map((voucher, at) => ({ voucher, count: at + 1 }));
  return {
    orderId: newOrderId(),
    restaurantId,
    status: 'Confirmed',
    price: priceOf({
      amount: vouchers.reduce((sum, { voucher, count }) => sum + count * voucher.price, 0),
      hasTax: true,
    }),
    purchase: {
      category: 'Prebook-Prepaid',
      title: vouchers.map(({ voucher }) => voucher.title).join(', '),
      date: dayAfter(0),
      clock: '19:00',
      guests: 3,
      vouchers,
    },
  };
}

/** The bookings that every known shopper has at the start. */
export function firstBookings(): Booking[] {
  const [table, cover] = [named('Kasoori Rasoi'), named('Monsoon Table')];
  const stage = RESTAURANTS.find(eventOf) as Restaurant;
  const event = eventOf(stage) as Event;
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
      restaurantId: stage.id,
      status: 'Confirmed',
      price: priceOf({ amount: 1198, hasTax: true }),
      purchase: {
        category: 'EVENTS',
        title: event.title,
        date: dayAfter(event.date),
        clock: event.clock,
        guests: 2,
      },
    },
    boughtVouchers(table),
    {
      orderId: newOrderId(),
      restaurantId: table,
      status: 'Paid',
      price: priceOf({ amount: 1860, discount: restaurantOf(table)?.discount ?? 0 }),
    },
  ];
}
