import { useFocusEffect } from '@react-navigation/native';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { Logger } from '@storefront/shell/Logger';
import { useCallback } from 'react';
import { canBePaid } from './isAwaitingPayment';
import { LatestOrder } from './orders';

/** The latest order at this store, while it can be paid. Of a guest's orders only one that was made here. */
export function useUnpaidOrder(storeId: string) {
  const isSignedIn = useSignedIn();
  useFocusEffect(
    useCallback(() => {
      // The app may not know of the order, as the answer that told of it got lost.
      if (isSignedIn) fetchNow(LatestOrder(storeId)).catch(Logger.recordError);
    }, [storeId, isSignedIn]),
  );
  return useCachedData(LatestOrder(storeId))?.orders.find(canBePaid);
}
