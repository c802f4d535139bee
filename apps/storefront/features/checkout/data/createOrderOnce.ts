import {
  type CreatedOrder,
  createOrderApi,
  getAllOrdersApi,
  type NewOrder,
} from '@storefront/features/orders/data/orders';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { Logger } from '@storefront/shell/Logger';
import { endsWithSession } from '@storefront/shell/shopperSession';

/** By store: since when there may be an order of whose making nobody has heard. */
const inDoubt = new Map<string, number>();

endsWithSession(() => inDoubt.clear());

/**
 * Orders a cart, and never twice because an answer got lost: then the server's latest order tells. `cartUpdatedAt` is
 * the server's time, as an order's is; what was ordered since then was this cart.
 */
export async function createOrderOnce(order: NewOrder, cartUpdatedAt?: number): Promise<CreatedOrder> {
  const { storeId } = order;
  const since = inDoubt.get(storeId);
  const made = since && (await findOrder(storeId, since));
  inDoubt.delete(storeId);
  if (made) return made;

  try {
    return await createOrderApi(order);
  } catch (failure) {
    if (!cartUpdatedAt || wasRefused(failure)) throw failure;
    inDoubt.set(storeId, cartUpdatedAt);
    const order = await findOrder(storeId, cartUpdatedAt).catch(Logger.recordError);
    if (!order) throw failure;
    inDoubt.delete(storeId);
    return order;
  }
}

async function findOrder(storeId: string, since: number): Promise<CreatedOrder | undefined> {
  try {
    const { orders } = await getAllOrdersApi({ storeId, pageSize: 1 });
    const [orderDetails] = orders;
    if (orderDetails && orderDetails.createdAt >= since)
      return { checkoutStatus: 'ORDER_CREATED', orderDetails };
  } catch (failure) {
    // Whoever may not see the orders can't be told.
    if (!wasRefused(failure)) throw failure;
  }
}
