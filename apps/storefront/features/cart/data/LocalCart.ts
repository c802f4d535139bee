import type { ProductRecord } from '@storefront/features/store/data/CatalogView';

export type AppointmentSlot = {
  /** Seconds since the epoch. */
  start: number;
};
/** Answers to a product's questions, as they were given. */
export type ItemForm = { id: string; answer?: unknown; answerType?: string }[];

/** One line; lines are told apart by product and variant together. */
export type LocalCartItem = {
  /** The product's. */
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
  /** False after any change that the server doesn't know yet. */
  isSyncedWithServer?: boolean;
  /** Until the server knows a change: what it held before. What differs from that is the shopper's news. */
  known?: KnownCart;
  /** The shopper has chosen just this, whatever the server holds. */
  isReplacement?: boolean;
  /** The server knows it as a guest's. */
  isGuests?: boolean;
  /** Of the last change, in seconds since the epoch. */
  updatedAt?: number;
};

export type KnownCart = Pick<LocalCart, 'items' | 'addressId' | 'appliedCoupon'> & {
  /** Told since then and not yet answered: the server may hold this instead. */
  told?: Pick<LocalCart, 'items' | 'appliedCoupon'>;
};

export const EMPTY_CART: LocalCart = { items: [] };

export const isChanged = (cart: LocalCart) => cart.isSyncedWithServer === false;

/** What the server held when it was last heard. */
export const knownOf = (cart: LocalCart): KnownCart => (isChanged(cart) ? (cart.known ?? EMPTY_CART) : cart);

type Line = Pick<LocalCartItem, 'id' | 'variantId'>;

/** A product's line, of one variant when that is given. */
export const findLine = (items: LocalCart['items'], id: string, variantId?: string) =>
  items.find(line => line.id === id && (!variantId || line.variantId === variantId));

export const isSameLine = (one: Line, other: Line) =>
  one.id === other.id && one.variantId === other.variantId;
