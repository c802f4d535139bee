import { getAddressStorageMeta } from '@storefront/features/address/data/addressStorage';
import { type CartViewData, emptyView, FetchCart } from '@storefront/features/cart/data/CartView';
import { dropAddressIdOf } from '@storefront/features/cart/data/deliveryOf';
import { type GuestDetails, knownOf } from '@storefront/features/cart/data/LocalCart';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { type CreatedOrder, LatestOrder } from '@storefront/features/orders/data/orders';
import { usePaymentStoreId } from '@storefront/features/payment/data/usePaymentStore';
import { writeData } from '@storefront/shell/dataCache/dataCache';
import { endsWithSession, noteSession } from '@storefront/shell/shopperSession';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { createOrderOnce, ORDERED_UNSEEN } from './createOrderOnce';

const EARLIER_ORDER = 'There is an earlier order from this store, too. Please check your orders';
const EARLIER_ORDER_MS = 10_000;

/** The order that is being made at each store, by the store's id. The next one waits for it, as it empties the cart. */
const underWay = new Map<string, Promise<unknown>>();

endsWithSession(() => underWay.clear());

/**
 * Orders the cart that the page shows, and removes the ordered products from it. If the server's cart is
 * another one by now, nothing is ordered, and the page shows that. Returns undefined when the shopper has
 * signed out.
 */
export function useCreateOrder() {
  const storeId = usePaymentStoreId() || '0';
  const [showToast] = useToast();

  async function create(
    earlier: Promise<unknown> | undefined,
    cart: CartViewData,
    guestDetails?: GuestDetails,
  ): Promise<CreatedOrder | undefined> {
    const hasSessionLasted = noteSession();
    await earlier?.catch(() => {});
    if (!hasSessionLasted()) return;

    const { cartOf, state, dispatch } = LocalCartManager.getInstance();
    const local = cartOf(storeId);
    const addressId = dropAddressIdOf(cart);
    const created = await createOrderOnce(
      {
        storeId,
        addressId,
        totalBillAmount: cart.bill?.billTotal ?? 0,
        addressMeta: addressId ? (await getAddressStorageMeta())?.addresses[addressId] : undefined,
        instructions: state.instructions[storeId] ?? '',
        userDetails: local.userDetails,
        guestUserDetails: addressId ? undefined : (guestDetails ?? local.guestDetails),
      },
      cart,
      // Shown for long, as a payment app may open at once.
      () => showToast(EARLIER_ORDER, EARLIER_ORDER_MS),
    );
    if (!hasSessionLasted()) return;
    const { orderDetails } = created;
    if (orderDetails) writeData(LatestOrder(storeId), { orders: [orderDetails], cursor: '' });
    if (['ORDER_CREATED', ORDERED_UNSEEN].includes(created.checkoutStatus)) {
      dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId, cleared: knownOf(local) } });
      writeData(FetchCart({ storeId }), emptyView(storeId));
    }
    return created;
  }

  return async (cart: CartViewData, guestDetails?: GuestDetails) => {
    const creation = create(underWay.get(storeId), cart, guestDetails);
    underWay.set(storeId, creation);
    try {
      return await creation;
    } finally {
      if (underWay.get(storeId) === creation) underWay.delete(storeId);
    }
  };
}
