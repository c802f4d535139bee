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

/** The order is placed, but only the server knows which it is. */
export const ORDERED_UNSEEN = 'ORDERED_UNSEEN';

/** By store: the cart of which there may be an order, though nobody has heard of its making. */
const inDoubt = new Map<string, OrderableCart>();

endsWithSession(() => inDoubt.clear());

/**
 * Orders a cart, and never twice because an answer got lost: then the server's latest order tells. When that is of
 * another cart, which the shopper has changed since, this one is ordered, and `tellOfEarlier` is called.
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

/** `since`: the server's time, as an order's is. */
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

/** Guests may not see their orders. But they see their cart, and an order has emptied it. */
async function findUnseenOrder(order: NewOrder, cart: OrderableCart): Promise<CreatedOrder | undefined> {
  const { storeId } = order;
  const { cartViewData } = await fetchCart({ storeId });
  if (cartViewData?.cartItems?.length) return;
  if (!cart.bill?.finalBillTotal) return { checkoutStatus: ORDERED_UNSEEN };
  // Nobody can pay an order that nobody sees, and unpaid it lapses: the same cart is ordered anew.
  await cartSyncOf(storeId).tellAgain();
  return createOrderApi(order);
}
