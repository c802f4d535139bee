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

export type GuestDetails = { fullName?: string; phoneNumber?: string; emailAddress?: string };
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
  /** The server knows it as a guest's. */
  isGuests?: boolean;
  /** Of the last change, in seconds since the epoch. */
  updatedAt?: number;
};

export const EMPTY_CART: LocalCart = { items: [] };

export const isSameLine = (one: Pick<LocalCartItem, 'id' | 'variantId'>, other: typeof one) =>
  one.id === other.id && one.variantId === other.variantId;
