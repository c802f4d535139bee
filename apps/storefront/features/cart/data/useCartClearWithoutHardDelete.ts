import { Logger } from '@storefront/shell/Logger';
import { useCallback } from 'react';
import { cartSyncOf } from './CartSync';

/**
 * Empties the shopper's cart for a store, on the phone and on the server, which keeps a copy. Returns whether
 * that worked; if not, the cart stays as it is.
 */
export function useCartClearWithoutHardDelete(storeId: string) {
  return useCallback(async () => {
    try {
      await cartSyncOf(storeId).clear();
      return true;
    } catch (error) {
      Logger.recordError(error);
      return false;
    }
  }, [storeId]);
}
