import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { sendChange } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { useCallback } from 'react';
import { SoftClearCart } from './CartView';
import { LocalCartManager } from './LocalCartManager';

/**
 * Empties the shopper's cart for a store, here and on the server, which keeps what was in it. Gives whether that worked;
 * if not, the cart stays as it is.
 */
export function useCartClearWithoutHardDelete(storeId: string) {
  const signedIn = useSignedIn();
  return useCallback(async () => {
    try {
      if (signedIn) await sendChange(SoftClearCart({ storeId }));
    } catch (error) {
      Logger.recordError(error);
      return false;
    }
    LocalCartManager.getInstance().dispatch({ type: 'CLEAR_CART_ACTION', payload: { storeId } });
    return true;
  }, [storeId, signedIn]);
}
