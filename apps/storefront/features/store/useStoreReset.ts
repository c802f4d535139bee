import { useCartClearWithoutHardDelete } from '@storefront/features/cart/data/useCartClearWithoutHardDelete';
import { useCallback } from 'react';
import { useStoreInfo } from './data/StoreContext';
import { useStoreRefetch } from './data/useStoreRefetch';
import { useNavigationReset } from './useNavigationReset';

/**
 * Returns a function that empties a store's cart, fetches the store in view again, and leaves its screens.
 */
export function useStoreReset(storeId: string) {
  const slug = useStoreInfo(false)?.slug;
  const clearCart = useCartClearWithoutHardDelete(storeId);
  const refetch = useStoreRefetch(slug ?? '');
  const resetNavigation = useNavigationReset();

  return useCallback(() => {
    clearCart();
    if (slug) refetch();
    resetNavigation();
  }, [clearCart, slug, refetch, resetNavigation]);
}
