import { readData } from '@storefront/shell/dataCache/dataCache';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { canBePaid } from './isAwaitingPayment';
import { LatestOrder } from './orders';

/** The order that was made here at this store, while it awaits payment. */
export const readUnpaidOrder = (storeId: string) => readData(LatestOrder(storeId))?.orders.find(canBePaid);

export const useUnpaidOrder = (storeId: string) =>
  useCachedData(LatestOrder(storeId))?.orders.find(canBePaid);
