import { useStoreInfo } from '@storefront/features/store/StoreContext';
import { AppEvent, AppEventTypes } from '@storefront/shell/AppEvent';
import { SET_USER_ACTION } from '@storefront/shell/app-state/appState';
import { useAppDispatch } from '@storefront/shell/app-state/useAppState';
import { removeConfigInfo } from '@storefront/shell/config-info/configInfo';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { useCallback } from 'react';
import { useOnReloadWeb } from './useOnReloadWeb';

/** Ends the session everywhere in the app, in one turn; the server isn't told. */
export function useLogout() {
  const dispatch = useAppDispatch();
  const slug = useStoreInfo(false)?.slug;
  const { onReload } = useOnReloadWeb();

  return useCallback(() => {
    Session.getInstance().clear();
    dispatch({ type: SET_USER_ACTION, payload: null });
    resetData();
    onReload(slug);
    AppEvent.dispatch(AppEventTypes.SESSION_EXPIRED);
    removeConfigInfo();
  }, [dispatch, slug, onReload]);
}
