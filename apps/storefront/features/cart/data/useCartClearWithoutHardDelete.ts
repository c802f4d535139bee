import { Logger } from '@storefront/shell/Logger';
import { useCallback } from 'react';
import { cartSyncOf } from './CartSync';
import { LocalCartManager } from './LocalCartManager';

/**
 * Empties the shopper's cart for a store, here and on the server, which keeps what was in it. Gives whether that worked;
 * if not, the cart stays as it is. Where an order was made of it, the server has emptied it (`isAtServer` false).
 */
export function useCartClearWithoutHardDelete(storeId: string, isAtServer = true) {
  return useCallback(async () => {
    try {
      if (isAtServer) await cartSyncOf(storeId).clear();
      else LocalCartManager.getInstance().dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId } });
      return true;
    } catch (error) {
      Logger.recordError(error);
      return false;
    }
  }, [storeId, isAtServer]);
}
