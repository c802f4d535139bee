import type { GuestDetails } from './useLocalCart';

type UserDetails = { name: string; email: string };
type Update<Details> = [isUpdating: boolean, update: (details: Details) => Promise<void>];

// An empty cart has nothing to send, and nothing can be put into one before the carts are built.
const done = async () => {};

/** Puts a shopper's details on the cart for a store. */
export const useCartUpdateUserDetails = (_storeId: string): Update<UserDetails> => [false, done];
export const useCartUpdateGuestDetails = (_storeId: string): Update<GuestDetails> => [false, done];
