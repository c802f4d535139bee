import { heldOrders, type Order } from '../consumer/orders.ts';
import type { Booking } from '../graphql/bookings/Booking.ts';
import { clockText, fullDate } from '../graphql/days.ts';
import { dinersOf } from '../graphql/diners.ts';
import { restaurantOf } from '../graphql/restaurants.ts';
import { rupees } from '../graphql/widgets.ts';
import { ORDERS } from '../seeds/orders.ts';
import { chargesOf } from '../transactions.ts';
import type { World } from '../worlds.ts';

/** An order, in texts that the app must have shown to the shopper before. */
export type Ordered = {
  orderId: string;
  seller: string;
  amount: number;
  /** What stands on the page where the shopper agrees. */
  onPage: string[];
  /** What stands there, or in the cart that led there. */
  inCart: string[];
};

const SEEDED = new Set(ORDERS.map(({ id }) => id));

/** As in the storefront's cart: "25 Dec, 02:30 PM". */
function slotText({ start }: { start: number }) {
  const at = new Date(start * 1000);
  const day = at.toLocaleDateString('en-GB', { day: '2-digit', month: 'short' });
  return `${day}, ${at.toLocaleTimeString('en-US', { hour: '2-digit', minute: '2-digit' })}`;
}

const cartOf = ({ storeDetails, items, userDetails }: Order) =>
  [
    storeDetails.name,
    userDetails.email,
    ...items.flatMap(({ item, slot }) => [item.name, ...item.variantOptionValues, slot && slotText(slot)]),
  ].filter(text => text !== undefined);

function ofShops(world: World): Ordered[] {
  const charged = new Map(chargesOf(world).map(({ orderId, amount }) => [orderId, amount]));
  return [...heldOrders(world).values()]
    .filter(({ order }) => charged.has(order.id) || !(order.orderTotal || SEEDED.has(order.id)))
    .map(({ order }) => ({
      orderId: order.id,
      seller: order.storeDetails.name,
      amount: charged.get(order.id) ?? 0,
      onPage: order.dropAddress ? [order.storeDetails.name, order.dropAddress.formattedAddress] : [],
      // The seeds' orders were never in a cart.
      inCart: SEEDED.has(order.id) ? [] : cartOf(order),
    }));
}

function whatIsBooked({ price, purchase }: Booking) {
  if (!purchase) return [rupees(price.amount)];
  const { vouchers, date, clock, title, category, guests } = purchase;
  if (vouchers) return vouchers.map(({ voucher }) => voucher.title);
  return [fullDate(date), clockText(clock), title, `${guests} ${category === 'EVENTS' ? 'ticket' : 'guest'}`];
}

/** Also bookings of the seeds that were cancelled or redeemed. */
const ofRestaurants = (world: World): Ordered[] =>
  [...dinersOf(world).values()].flatMap(({ bookings, carts }) => {
    const placed = new Set([...carts.values()].map(({ orderId }) => orderId));
    return bookings
      .filter(({ orderId, status }) => placed.has(orderId) || /Cancelled|Redeemed/.test(status))
      .map(booking => {
        const seller = restaurantOf(booking.restaurantId)?.name ?? '';
        const { orderId, price } = booking;
        return {
          orderId,
          seller,
          amount: price.toPay,
          onPage: [seller, ...whatIsBooked(booking)],
          inCart: [],
        };
      });
  });

/** All that was ordered since the world's start, and paid unless it was free. */
export const orderedIn = (world: World) => [...ofShops(world), ...ofRestaurants(world)];
