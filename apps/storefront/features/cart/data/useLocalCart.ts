export type GuestDetails = { fullName?: string; phoneNumber?: string; emailAddress?: string };
export type LocalCart = {
  items: readonly { id: string; quantity: number }[];
  syncing: boolean;
  guestDetails?: GuestDetails;
};

const EMPTY: LocalCart = { items: [], syncing: false };

/** The shopper's cart for a store. Nothing can be put into one before the carts are built. */
export const useLocalCart = (_storeId: string): LocalCart => EMPTY;
