import { cartSyncOf } from '@storefront/features/cart/data/CartSync';
import { fetchCart } from '@storefront/features/cart/data/CartView';
import {
  type CreatedOrder,
  createOrderApi,
  getAllOrdersApi,
  type NewOrder,
} from '@storefront/features/orders/data/orders';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { Logger } from '@storefront/shell/Logger';
import { endsWithSession, noteSession } from '@storefront/shell/shopperSession';
import { isOrderOfCart, type OrderableCart } from '../logic/isOrderOfCart';

/** The order is placed, but the app can't read it. */
export const ORDERED_UNSEEN = 'ORDERED_UNSEEN';

/** Carts by store whose order got no answer, so that an order may exist. */
const inDoubt = new Map<string, OrderableCart>();

endsWithSession(() => inDoubt.clear());

/**
 * Orders a cart once. After a lost answer it looks whether the server's latest order is this cart's. If that
 * order is for an earlier version of the cart, the current one is ordered, too, and `tellOfEarlier` is
 * called.
 */
export async function createOrderOnce(
  order: NewOrder,
  cart?: OrderableCart,
  tellOfEarlier = () => {},
): Promise<CreatedOrder> {
  const { storeId } = order;
  const hasSessionLasted = noteSession();
  const doubted = inDoubt.get(storeId);
  const made = doubted && (await findOrder(order, cart ?? doubted, doubted.updatedAt, tellOfEarlier));
  inDoubt.delete(storeId);
  if (made) return made;

  try {
    return await createOrderApi(order);
  } catch (failure) {
    if (!cart?.updatedAt || wasRefused(failure) || !hasSessionLasted()) throw failure;
    inDoubt.set(storeId, cart);
    const made = await findOrder(order, cart).catch(Logger.recordError);
    if (!made) throw failure;
    inDoubt.delete(storeId);
    return made;
  }
}

/** `since` is in the server's time, as the orders' dates are. */
async function findOrder(
  order: NewOrder,
  cart: OrderableCart,
  since = cart.updatedAt,
  tellOfOther = () => {},
): Promise<CreatedOrder | undefined> {
  const { storeId, addressId } = order;
  try {
    const { orders } = await getAllOrdersApi({ storeId, pageSize: 1 });
    const [orderDetails] = orders;
    if (!orderDetails || orderDetails.createdAt < (since ?? 0)) return;
    if (isOrderOfCart(orderDetails, cart, addressId))
      return { checkoutStatus: 'ORDER_CREATED', orderDetails };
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
