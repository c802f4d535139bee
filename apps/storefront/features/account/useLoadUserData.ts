import { useStoreInfo } from '@storefront/features/store/StoreContext';
import { SET_USER_ACTION, type UserRecord } from '@storefront/shell/app-state/appState';
import { useAppDispatch } from '@storefront/shell/app-state/useAppState';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { useCallback } from 'react';
import { useOnReloadWeb } from './useOnReloadWeb';

/** Makes somebody the app's shopper; everything fetched for the shopper before is forgotten. */
export function useLoadUserData() {
  const dispatch = useAppDispatch();
  const slug = useStoreInfo(false)?.slug;
  const { onReload } = useOnReloadWeb();

  return useCallback(
    (user: UserRecord, reload = true) => {
      dispatch({ type: SET_USER_ACTION, payload: user });
      resetData();
      // Later, so that the caller can finish. Whether it is still on screen then makes no difference to the page.
      if (reload) setTimeout(onReload, 0, slug);
    },
    [dispatch, slug, onReload],
  );
}
