import { useCartClearWithoutHardDelete } from '@storefront/features/cart/data/useCartClearWithoutHardDelete';
import { useCallback } from 'react';
import { useStoreInfo } from './data/StoreContext';
import { useStoreRefetch } from './data/useStoreRefetch';
import { useNavigationReset } from './useNavigationReset';

/** Empties a store's cart, has the store in view fetched again, and leaves its screens. */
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
