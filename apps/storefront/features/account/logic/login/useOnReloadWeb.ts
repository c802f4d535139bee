import { webPage } from '@platform/webPage';
import { whenSaved } from '@storefront/shell/saveOnNextTick';
import { useIsMobileWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useCallback } from 'react';
import { reloadTarget } from './reloadTarget';

/** `onReload` loads a store's web page anew, for the session that has begun or ended; in the app it does nothing. */
export function useOnReloadWeb() {
  const isMobileWeb = useIsMobileWeb();

  const onReload = useCallback(
    async (storeSlug?: string) => {
      if (!webPage) return;
      await whenSaved();
      webPage.load(reloadTarget(webPage.address, isMobileWeb, storeSlug));
    },
    [isMobileWeb],
  );
  return { onReload };
}
