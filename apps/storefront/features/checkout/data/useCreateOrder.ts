import {
  type AddressCompletion,
  getAddressStorageMeta,
} from '@storefront/features/address/data/addressStorage';
import { FetchCart } from '@storefront/features/cart/data/CartView';
import type { GuestDetails, UserDetails } from '@storefront/features/cart/data/LocalCart';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { useCartInstructions } from '@storefront/features/cart/data/useCartInstructions';
import type { CreatedOrder } from '@storefront/features/orders/data/orders';
import { usePaymentStoreId } from '@storefront/features/payment/data/usePaymentStore';
import { ADDRESS_LAT_LNG_ID } from '@storefront/shell/constants/common';
import { readData } from '@storefront/shell/dataCache/dataCache';
import { isPhysicalCart } from '../logic/isPhysicalCart';
import { createOrderOnce, ORDERED_UNSEEN } from './createOrderOnce';

type Overrides = {
  storeId?: string;
  addressId?: string | number;
  totalBillAmount?: number;
  addressMeta?: AddressCompletion;
  userDetails?: UserDetails;
};

/** Makes an order of the cart that is being paid, as it stands at the call. */
export function useCreateOrder() {
  const paymentStoreId = usePaymentStoreId() || '0';
  const [, setInstructions] = useCartInstructions(paymentStoreId);

  return async (overrides: Overrides = {}, guestDetails?: GuestDetails): Promise<CreatedOrder> => {
    const cart = readData(FetchCart({ storeId: paymentStoreId }))?.cartViewData;
    const { cartOf, state } = LocalCartManager.getInstance();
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
    );
    // Not before: the next try needs them, too.
    if (['ORDER_CREATED', ORDERED_UNSEEN].includes(created.checkoutStatus)) setInstructions('');
    return created;
  };
}

async function completionFor(addressId?: string | number) {
  const stored = await getAddressStorageMeta();
  return addressId ? stored?.addresses[addressId] : undefined;
}
