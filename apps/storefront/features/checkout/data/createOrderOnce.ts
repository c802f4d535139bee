import { cartSyncOf } from '@storefront/features/cart/data/CartSync';
import { FetchCart, fetchCart } from '@storefront/features/cart/data/CartView';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import {
  type CreatedOrder,
  createOrderApi,
  getAllOrdersApi,
  type NewOrder,
} from '@storefront/features/orders/data/orders';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { readData } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { Session } from '@storefront/shell/Session';
import { endsWithSession, noteSession } from '@storefront/shell/shopperSession';
import { isOrderOfCart, isSameCart, type OrderableCart } from '../logic/isOrderOfCart';

/** The order is placed, but the app can't read it. */
export const ORDERED_UNSEEN = 'ORDERED_UNSEEN';

/** Nothing was ordered, as the shopper has seen another cart than the server's. */
export const CART_CHANGED = {
  checkoutStatus: 'CART_CHANGED',
  message: 'Your cart has changed. Please check it before you order',
} satisfies CreatedOrder;

/** Carts by store whose order got no answer, so that an order may exist. */
const inDoubt = new Map<string, OrderableCart>();

endsWithSession(() => inDoubt.clear());

/**
 * Orders a cart once, if it still is the server's. After a lost answer it looks whether the server's latest
 * order is this cart's. If that order is for an earlier version of the cart, the current one is ordered, too,
 * and `tellOfEarlier` is called.
 */
export async function createOrderOnce(
  order: NewOrder,
  cart: OrderableCart,
  tellOfEarlier = () => {},
): Promise<CreatedOrder> {
  const { storeId } = order;
  const hasSessionLasted = noteSession();
  const doubted = inDoubt.get(storeId);
  const made = doubted && (await findOrder(order, cart, doubted.updatedAt, tellOfEarlier));
  inDoubt.delete(storeId);
  if (made) return made;

  await cartSyncOf(storeId).settle(Number.POSITIVE_INFINITY);
  const held = readData(FetchCart({ storeId }))?.cartViewData;
  if (!held || !isSameCart(held, cart)) return CART_CHANGED;

  try {
    return await createOrderApi(order);
  } catch (failure) {
    if (!cart.updatedAt || wasRefused(failure) || !hasSessionLasted()) throw failure;
    inDoubt.set(storeId, cart);
    if (Session.getInstance().isGuest() && cart.bill?.finalBillTotal) keepCart(storeId);
    const made = await findOrder(order, cart).catch(Logger.recordError);
    if (!made) throw failure;
    inDoubt.delete(storeId);
    return made;
  }
}

/**
 * Lets the phone's cart stay though the order may have emptied the server's: a guest can't pay an order whose
 * answer got lost, and orders again.
 */
function keepCart(storeId: string) {
  const { cartOf, dispatch } = LocalCartManager.getInstance();
  const { isSyncedWithServer, ...cart } = cartOf(storeId);
  const payload = { storeId, cart: { ...cart, isReplacement: true }, isSyncedWithServer };
  dispatch({ type: 'UPDATE_CART_ACTION', payload });
}

/** `since` is in the server's time, as the orders' dates are. */
async function findOrder(
  order: NewOrder,
  cart: OrderableCart,
  since = cart.updatedAt,
  tellOfOther = () => {},
): Promise<CreatedOrder | undefined> {
  const { storeId } = order;
  try {
    const { orders } = await getAllOrdersApi({ storeId, pageSize: 1 });
    const [orderDetails] = orders;
    if (!orderDetails || orderDetails.createdAt < (since ?? 0)) return;
    if (isOrderOfCart(orderDetails, cart)) return { checkoutStatus: 'ORDER_CREATED', orderDetails };
    tellOfOther();
  } catch (failure) {
    if (!wasRefused(failure)) throw failure;
    return findUnseenOrder(order, cart);
  }
}

/** Guests can't read their orders, but an emptied cart shows that there is one. */
async function findUnseenOrder(order: NewOrder, cart: OrderableCart): Promise<CreatedOrder | undefined> {
  const { storeId } = order;
  const { cartViewData } = await fetchCart({ storeId });
  if (cartViewData?.cartItems?.length) return;
  if (!cart.bill?.finalBillTotal) return { checkoutStatus: ORDERED_UNSEEN };
  // Without access to the order it can't be paid, and an unpaid order lapses: so the same cart is ordered
  // again.
  await cartSyncOf(storeId).tellAgain();
  return createOrderApi(order);
}
