import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { UserRecord } from '@storefront/shell/app-state/appState';
import { beginSession } from '@storefront/shell/shopperSession';
import { useCallback } from 'react';
import { useOnReloadWeb } from './logic/login/useOnReloadWeb';

/** Signs a shopper in; a store's web page then loads anew. */
export function useLoadUserData() {
  const slug = useStoreInfo(false)?.slug;
  const { onReload } = useOnReloadWeb();

  return useCallback(
    (user: UserRecord, reload = true) => {
      beginSession(user);
      if (reload) onReload(slug);
    },
    [slug, onReload],
  );
}
