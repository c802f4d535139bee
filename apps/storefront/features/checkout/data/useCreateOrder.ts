import {
  type AddressCompletion,
  getAddressStorageMeta,
} from '@storefront/features/address/data/addressStorage';
import { FetchCart } from '@storefront/features/cart/data/CartView';
import { type GuestDetails, knownOf, type UserDetails } from '@storefront/features/cart/data/LocalCart';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import type { CreatedOrder } from '@storefront/features/orders/data/orders';
import { usePaymentStoreId } from '@storefront/features/payment/data/usePaymentStore';
import { ADDRESS_LAT_LNG_ID } from '@storefront/shell/constants/common';
import { readData } from '@storefront/shell/dataCache/dataCache';
import { noteSession } from '@storefront/shell/shopperSession';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { isPhysicalCart } from '../logic/isPhysicalCart';
import { createOrderOnce, ORDERED_UNSEEN } from './createOrderOnce';

type Overrides = {
  storeId?: string;
  addressId?: string | number;
  totalBillAmount?: number;
  addressMeta?: AddressCompletion;
  userDetails?: UserDetails;
};

const EARLIER_ORDER = 'There is an earlier order from this store, too. Please check your orders';
const EARLIER_ORDER_MS = 10_000;

/**
 * Orders the cart that is being paid, as it is at the time of the call, and removes the ordered products from
 * it. Returns undefined when the shopper has signed out.
 */
export function useCreateOrder() {
  const paymentStoreId = usePaymentStoreId() || '0';
  const [showToast] = useToast();

  return async (
    overrides: Overrides = {},
    guestDetails?: GuestDetails,
  ): Promise<CreatedOrder | undefined> => {
    const hasSessionLasted = noteSession();
    const cart = readData(FetchCart({ storeId: paymentStoreId }))?.cartViewData;
    const { cartOf, state, dispatch } = LocalCartManager.getInstance();
    const local = cartOf(paymentStoreId);
    const isPhysical = isPhysicalCart(cart);
    const addressId = isPhysical ? overrides.addressId || cart?.serviceableAddressId : undefined;
    const isSaved = Boolean(addressId) && addressId !== ADDRESS_LAT_LNG_ID;
    const completion = isPhysical ? await completionFor(addressId) : undefined;

    const created = await createOrderOnce(
      {
        storeId: overrides.storeId || paymentStoreId,
        addressId: isSaved ? addressId : undefined,
        totalBillAmount: overrides.totalBillAmount || (cart?.bill?.billTotal ?? 0),
        addressMeta: overrides.addressMeta ?? completion,
        instructions: state.instructions[paymentStoreId] ?? '',
        userDetails: overrides.userDetails ?? local.userDetails,
        guestUserDetails: isSaved ? undefined : (guestDetails ?? local.guestDetails),
      },
      cart,
      // Shown for long, as a payment app may open at once.
      () => showToast(EARLIER_ORDER, EARLIER_ORDER_MS),
    );
    if (!hasSessionLasted()) return;
    if (['ORDER_CREATED', ORDERED_UNSEEN].includes(created.checkoutStatus))
      dispatch({
        type: 'CLEAR_CART_ACTION',
        payload: { storeId: paymentStoreId, cleared: knownOf(local) },
      });
    return created;
  };
}

async function completionFor(addressId?: string | number) {
  const stored = await getAddressStorageMeta();
  return addressId ? stored?.addresses[addressId] : undefined;
}
