import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { endSession } from '@storefront/shell/shopperSession';
import { useCallback } from 'react';
import { useOnReloadWeb } from './logic/login/useOnReloadWeb';

/** Signs the shopper out; a store's web page then loads anew. */
export function useLogout() {
  const slug = useStoreInfo(false)?.slug;
  const { onReload } = useOnReloadWeb();

  return useCallback(() => {
    endSession();
    onReload(slug);
  }, [slug, onReload]);
}
