import { randomUUID } from 'node:crypto';
import { createMiddleware } from 'hono/factory';
import { refuse } from '../envelope.ts';
import { SHOPPERS } from '../seeds/shoppers.ts';
import { SHOPS } from '../seeds/shops.ts';
import { perWorld, type ServiceContext, type Services, type World } from '../worlds.ts';

export type Address = {
  id: number;
  address: string;
  addressLine2: string;
  formattedAddress: string;
  locality: string;
  city: string;
  state: string;
  country: string;
  lat: string;
  lng: string;
  postalCode: string;
  tags: string[];
  annotations: string[];
  displayName: string;
  landmark?: string;
  instructions?: string;
};

export type Shopper = {
  /** "0" for a guest. */
  id: string;
  token: string;
  name: string;
  mobile: string;
  email: string;
  whatsAppNotifEnabled: boolean;
  addresses: Address[];
  /** Store ids, the latest first. */
  follows: string[];
};

const blank = { token: '', name: '', mobile: '', email: '', whatsAppNotifEnabled: true };

const shopIds = new Map(SHOPS.map(({ slug, id }) => [slug, id]));

const accountsOf = perWorld((): Shopper[] =>
  structuredClone(SHOPPERS).map(({ userId, follows, ...seed }) => ({
    ...blank,
    ...seed,
    id: userId,
    follows: follows.flatMap(slug => shopIds.get(slug) ?? []),
  })),
);

/** Makes the tokens of all accounts invalid. */
export function endSessions(world: World) {
  for (const account of accountsOf(world)) account.token = `token-${randomUUID()}`;
}

/** Guests by the `tid` of their session. */
const guestsOf = perWorld(() => new Map<string, Shopper>());

/** Numbers to which a code was sent, by `tid`. */
export const codesSentOf = perWorld(() => new Map<string, string>());

export const accountWith = (world: World, mobile: string) =>
  accountsOf(world).find(account => account.mobile === mobile);

export function openAccount(world: World, details: Pick<Shopper, 'name' | 'mobile' | 'email'>) {
  const accounts = accountsOf(world);
  const id = String(2001 + accounts.length);
  const account: Shopper = {
    ...blank,
    ...details,
    id,
    token: `token-${randomUUID()}`,
    addresses: [],
    follows: [],
  };
  accounts.push(account);
  return account;
}

export const followersOf = (world: World, storeId: string) =>
  accountsOf(world).filter(({ follows }) => follows.includes(storeId)).length;

/**
 * Starts a session when the request has none, and returns it with the first answer. A device gets only one,
 * however many requests it sends before that answer.
 */
export const withSession = createMiddleware<Services>(async (c, next) => {
  const device = c.req.header('deviceId') || randomUUID();
  if (!c.req.header('tid')) c.set('ids', { tid: `tid-${device}`, sid: `sid-${device}` });
  await next();
});

export const tidOf = (c: ServiceContext) => c.req.header('tid') || c.get('ids')?.tid || '';

/** The shopper of a request: an account by its token, otherwise the session's guest. */
export function shopperOf(c: ServiceContext): Shopper {
  const token = c.req.header('token');
  const account = token && accountsOf(c.get('world')).find(one => one.token === token);
  if (account) return account;

  const guests = guestsOf(c.get('world'));
  const tid = tidOf(c);
  const guest = guests.get(tid) ?? { ...blank, id: '0', addresses: [], follows: [] };
  guests.set(tid, guest);
  return guest;
}

export const isGuest = ({ id }: Shopper) => id === '0';

/** The owner of a cart or an order: an account, or a guest's session. */
export const ownerOf = (c: ServiceContext) => (isGuest(shopperOf(c)) ? `guest ${tidOf(c)}` : shopperOf(c).id);

/** Refuses requests of guests. */
export const signedInOnly = createMiddleware<Services>(async (c, next) =>
  isGuest(shopperOf(c)) ? refuse(c, 401, 'Please log in to continue') : next(),
);
