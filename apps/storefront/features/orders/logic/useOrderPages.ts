import { useFocusEffect } from '@react-navigation/native';
import { fetchNow, readData, writeData } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { useCallback, useRef } from 'react';
import { NewestOrders, OrderList } from '../data/orders';

/** The shopper's orders, of one store or of all, and the function that loads more. */
export function useOrderPages(storeId?: string) {
  const list = OrderList({ storeId });
  const { orders, cursor } = useData(list);

  const [loadMore, isLoadingMore] = useRun(async () => {
    if (!cursor) return;
    await fetchNow(OrderList({ storeId, cursor }));
    // A page without new orders ends the list: otherwise it would be requested again and again.
    const next = readData(list);
    if (next && next.orders.length <= orders.length) writeData(list, { ...next, cursor: '' });
  });

  const wasShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasShown.current) fetchNow(NewestOrders({ storeId })).catch(Logger.recordError);
      wasShown.current = true;
    }, [storeId]),
  );
  return { orders, loadMore, isLoadingMore };
}
