import { GraphQLError } from 'graphql';
import type { ServiceContext, World } from '../worlds.ts';
import { perWorld } from '../worlds.ts';
import { type Booking, firstBookings } from './bookings/Booking.ts';
import type { Cart } from './carts/Cart.ts';
import type { Place } from './restaurants.ts';

/** A diner's favourites, bookings and open carts; all guests share one record. */
export type Diner = {
  isLoggedIn: boolean;
  /** Whether the diner has bought the membership. */
  isMember: boolean;
  favourites: Set<string>;
  bookings: Booking[];
  carts: Map<string, Cart>;
  payments: { orderId: string; amount: number; payee: string }[];
};

/** The diner and the location of a request. */
export type Asker = { diner: Diner; place: Place };

export const dinersOf = perWorld(() => new Map<string, Diner>());

/** The diners' payments on the host's page. */
export const diningChargesOf = (world: World) =>
  [...dinersOf(world).values()].flatMap(({ payments }) => payments);

export function dinerOf(c: ServiceContext): Diner {
  const isLoggedIn = Boolean(c.req.header('token'));
  const id = isLoggedIn ? (c.req.header('userid') ?? '') : 'guest';
  const diners = dinersOf(c.get('world'));
  const known = diners.get(id);
  if (known) return known;

  const diner: Diner = {
    isLoggedIn,
    isMember: false,
    favourites: new Set(),
    bookings: isLoggedIn ? firstBookings() : [],
    carts: new Map(),
    payments: [],
  };
  diners.set(id, diner);
  return diner;
}

const number = (text: string | undefined) => Number(text) || 0;

export const askerOf = (c: ServiceContext): Asker => ({
  diner: dinerOf(c),
  place: {
    latitude: number(c.req.header('latitude') ?? c.req.header('lat')),
    longitude: number(c.req.header('longitude') ?? c.req.header('lng')),
  },
});

/** A failure in the form that the app reads, with its code and text in `extensions`. */
export const failure = (code: string, error: string) =>
  new GraphQLError(error, { extensions: { code, error } });

export function requireLogin({ diner }: Asker) {
  if (!diner.isLoggedIn) throw failure('UNAUTHENTICATED', 'Please log in to continue');
}
