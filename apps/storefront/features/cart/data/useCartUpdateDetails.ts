import { sendChange } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { useState } from 'react';
import { UpdateCart } from './CartView';
import { buildLocalCartFromCartView } from './fromCartView';
import type { GuestDetails, UserDetails } from './LocalCart';
import { LocalCartManager } from './LocalCartManager';

/** The server hears of the details at once; a failure is the caller's. */
function useCartUpdateDetails<Field extends 'guestDetails' | 'userDetails'>(storeId: string, field: Field) {
  const [isUpdating, setIsUpdating] = useState(false);

  async function update(details: Field extends 'guestDetails' ? GuestDetails : UserDetails) {
    const { cartOf, dispatch } = LocalCartManager.getInstance();
    const before = cartOf(storeId);
    const { userId } = Session.getInstance();
    const cart = { ...before, [field]: details };
    setIsUpdating(true);
    try {
      const view = await sendChange(UpdateCart({ storeId, addressId: cart.addressId, cart }));
      // They are another shopper's by now.
      if (userId !== Session.getInstance().userId) return null;
      const now = cartOf(storeId);
      const isSame = !!view && now === before;
      dispatch({
        type: 'UPDATE_CART_ACTION',
        payload: {
          storeId,
          // What was put in meanwhile stays.
          cart: isSame ? buildLocalCartFromCartView(view, cart) : { ...now, [field]: details },
          isSyncedWithServer: isSame,
        },
      });
      return view ?? null;
    } finally {
      setIsUpdating(false);
    }
  }
  return [isUpdating, update] as const;
}

/** Puts a shopper's details on the cart for a store. */
export const useCartUpdateUserDetails = (storeId: string) => useCartUpdateDetails(storeId, 'userDetails');
export const useCartUpdateGuestDetails = (storeId: string) => useCartUpdateDetails(storeId, 'guestDetails');
