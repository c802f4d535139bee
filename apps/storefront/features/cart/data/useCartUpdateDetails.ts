import { useState } from 'react';
import { cartSyncOf } from './CartSync';
import type { GuestDetails, LocalCart, UserDetails } from './LocalCart';

/** The details are sent at once; the caller handles a failure. */
function useCartUpdateDetails<Details>(storeId: string, field: 'guestDetails' | 'userDetails') {
  const [isUpdating, setIsUpdating] = useState(false);

  async function update(details: Details) {
    setIsUpdating(true);
    try {
      return await cartSyncOf(storeId).putOn({ [field]: details } as Partial<LocalCart>);
    } finally {
      setIsUpdating(false);
    }
  }
  return [isUpdating, update] as const;
}

/** Puts a shopper's details on the cart for a store. */
export const useCartUpdateUserDetails = (storeId: string) =>
  useCartUpdateDetails<UserDetails>(storeId, 'userDetails');
export const useCartUpdateGuestDetails = (storeId: string) =>
  useCartUpdateDetails<GuestDetails>(storeId, 'guestDetails');
