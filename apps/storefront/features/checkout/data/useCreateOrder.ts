import {
  type AddressCompletion,
  getAddressStorageMeta,
} from '@storefront/features/address/data/addressStorage';
import { FetchCart } from '@storefront/features/cart/data/CartView';
import { type GuestDetails, knownOf, type UserDetails } from '@storefront/features/cart/data/LocalCart';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { type CreatedOrder, LatestOrder } from '@storefront/features/orders/data/orders';
import { readUnpaidOrder } from '@storefront/features/orders/data/unpaidOrder';
import { usePaymentStoreId } from '@storefront/features/payment/data/usePaymentStore';
import { ADDRESS_LAT_LNG_ID } from '@storefront/shell/constants/common';
import { readData, writeData } from '@storefront/shell/dataCache/dataCache';
import { endsWithSession, noteSession } from '@storefront/shell/shopperSession';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { isOrderOfCart } from '../logic/isOrderOfCart';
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

/** The latest order that is being made at each store, by the store's id. */
const underWay = new Map<string, Promise<unknown>>();

endsWithSession(() => underWay.clear());

/**
 * Orders the cart that is being paid, as it is at the time of the call, and removes the ordered products from
 * it. A shopper who left meanwhile and returned to pay gets the same order. Returns undefined when the shopper
 * has signed out.
 */
export function useCreateOrder() {
  const paymentStoreId = usePaymentStoreId() || '0';
  const [showToast] = useToast();

  async function create(
    earlier: Promise<unknown> | undefined,
    overrides: Overrides,
    guestDetails?: GuestDetails,
  ): Promise<CreatedOrder | undefined> {
    const hasSessionLasted = noteSession();
    await earlier;
    if (!hasSessionLasted()) return;
    const cart = readData(FetchCart({ storeId: paymentStoreId }))?.cartViewData;
    const { cartOf, state, dispatch } = LocalCartManager.getInstance();
    const local = cartOf(paymentStoreId);
    const made = local.items.length ? undefined : readUnpaidOrder(paymentStoreId);
    if (made && (!cart?.cartItems?.length || isOrderOfCart(made, cart)))
      return { checkoutStatus: 'ORDER_CREATED', orderDetails: made };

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
    const { orderDetails } = created;
    if (orderDetails) writeData(LatestOrder(paymentStoreId), { orders: [orderDetails], cursor: '' });
    if (['ORDER_CREATED', ORDERED_UNSEEN].includes(created.checkoutStatus))
      dispatch({
        type: 'CLEAR_CART_ACTION',
        payload: { storeId: paymentStoreId, cleared: knownOf(local) },
      });
    return created;
  }

  return (overrides: Overrides = {}, guestDetails?: GuestDetails) => {
    const creation = create(underWay.get(paymentStoreId), overrides, guestDetails);
    underWay.set(
      paymentStoreId,
      creation.catch(() => {}),
    );
    return creation;
  };
}

async function completionFor(addressId?: string | number) {
  const stored = await getAddressStorageMeta();
  return addressId ? stored?.addresses[addressId] : undefined;
}
