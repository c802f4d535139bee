import { cartSyncOf } from '@storefront/features/cart/data/CartSync';
import { type CartViewData, fetchCart } from '@storefront/features/cart/data/CartView';
import {
  type CreatedOrder,
  createOrderApi,
  getAllOrdersApi,
  type NewOrder,
} from '@storefront/features/orders/data/orders';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { Logger } from '@storefront/shell/Logger';
import { endsWithSession } from '@storefront/shell/shopperSession';

/** The order is placed, but only the server knows which it is. */
export const ORDERED_UNSEEN = 'ORDERED_UNSEEN';

/** By store: since when there may be an order of whose making nobody has heard. */
const inDoubt = new Map<string, number>();

endsWithSession(() => inDoubt.clear());

type Cart = Pick<CartViewData, 'updatedAt' | 'bill'>;

/**
 * Orders a cart, and never twice because an answer got lost: then the server's latest order tells. The cart's
 * `updatedAt` is the server's time, as an order's is; what was ordered since then was this cart.
 */
export async function createOrderOnce(order: NewOrder, cart?: Cart): Promise<CreatedOrder> {
  const { storeId } = order;
  const since = inDoubt.get(storeId);
  const made = since && (await findOrder(order, since, cart));
  inDoubt.delete(storeId);
  if (made) return made;

  try {
    return await createOrderApi(order);
  } catch (failure) {
    if (!cart?.updatedAt || wasRefused(failure)) throw failure;
    inDoubt.set(storeId, cart.updatedAt);
    const made = await findOrder(order, cart.updatedAt, cart).catch(Logger.recordError);
    if (!made) throw failure;
    inDoubt.delete(storeId);
    return made;
  }
}

async function findOrder(order: NewOrder, since: number, cart?: Cart): Promise<CreatedOrder | undefined> {
  const { storeId } = order;
  try {
    const { orders } = await getAllOrdersApi({ storeId, pageSize: 1 });
    const [orderDetails] = orders;
    if (orderDetails && orderDetails.createdAt >= since)
      return { checkoutStatus: 'ORDER_CREATED', orderDetails };
  } catch (failure) {
    if (!wasRefused(failure)) throw failure;
    return findUnseenOrder(order, cart);
  }
}

/** Guests may not see their orders. But they see their cart, and an order has emptied it. */
async function findUnseenOrder(order: NewOrder, cart?: Cart): Promise<CreatedOrder | undefined> {
  const { storeId } = order;
  const { cartViewData } = await fetchCart({ storeId });
  if (cartViewData?.cartItems?.length) return;
  if (!cart?.bill?.finalBillTotal) return { checkoutStatus: ORDERED_UNSEEN };
  // Nobody can pay an order that nobody sees, and unpaid it lapses: the same cart is ordered anew.
  await cartSyncOf(storeId).tellAgain();
  return createOrderApi(order);
}
