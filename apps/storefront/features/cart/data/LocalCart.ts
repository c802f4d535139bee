import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { Session } from '@storefront/shell/Session';

export type AppointmentSlot = {
  /** Seconds since the epoch. */
  start: number;
};
/** Answers to a product's questions, as they were given. */
export type ItemForm = { id: string; answer?: unknown; answerType?: string }[];

/** One line; lines are told apart by product and variant together. */
export type LocalCartItem = {
  /** The product's id. */
  id: string;
  quantity: number;
  variantId?: string;
  /** The seller made it for this shopper. */
  custom?: boolean;
  slot?: AppointmentSlot;
  itemForm?: ItemForm;
  productType?: ProductRecord['productType'];
};

export type GuestDetails = {
  fullName?: string;
  phoneNumber?: string;
  emailAddress?: string;
  address?: string;
  lat?: string | number;
  lng?: string | number;
};
export type UserDetails = { name: string; email: string };

/** What a shopper has put into the cart for one store on this phone. */
export type LocalCart = {
  items: readonly LocalCartItem[];
  addressId?: string;
  appliedCoupon?: string;
  guestDetails?: GuestDetails;
  userDetails?: UserDetails;
  /** False while the server doesn't know the latest changes. */
  isSyncedWithServer?: boolean;
  /**
   * The server's cart before the changes that it doesn't know yet. The differences to it are the shopper's
   * changes.
   */
  known?: KnownCart;
  /** The shopper chose exactly this cart, which replaces the server's. */
  isReplacement?: boolean;
  /** For a guest, the `tid` of the session whose cart is known: the server keeps one for each. */
  guestTid?: string | null;
  /** The time of the last change, in seconds since the epoch. */
  updatedAt?: number;
};

export type KnownCart = Pick<LocalCart, 'items' | 'addressId' | 'appliedCoupon'> & {
  /** Sent since then, but not answered: the server may hold this instead. */
  told?: Pick<LocalCart, 'items' | 'appliedCoupon'>;
};

export const EMPTY_CART: LocalCart = { items: [] };

/** Its shopper has signed in since, so that all of it is news to the account. */
const isNews = ({ guestTid }: LocalCart) => guestTid !== undefined && !Session.getInstance().isGuest();

export const isChanged = (cart: LocalCart) =>
  cart.isSyncedWithServer === false || (isNews(cart) && cart.items.length > 0);

/** The server's cart in its latest answer. */
export function knownOf(cart: LocalCart): KnownCart {
  if (!isChanged(cart)) return cart;
  return (!isNews(cart) && cart.known) || EMPTY_CART;
}

type Line = Pick<LocalCartItem, 'id' | 'variantId'>;

/** A product's line; that of one variant, if given. */
export const findLine = (items: LocalCart['items'], id: string, variantId?: string) =>
  items.find(line => line.id === id && (!variantId || line.variantId === variantId));

export const isSameLine = (one: Line, other: Line) =>
  one.id === other.id && one.variantId === other.variantId;
