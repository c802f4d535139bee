import { platformOS } from '@platform/platformOS';
import { StoreCartContainer } from '@storefront/features/cart/data/StoreCartContainer';
import { initMetaPixel } from '@storefront/shell/ad-pixel/metaPixel';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { Device } from '@storefront/shell/Device';
import { prefetchData } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { Session } from '@storefront/shell/Session';
import { getUserAgentAndApp } from '@storefront/ui-kit/feedback/userAgent';
import { useIsomorphicEffect } from '@storefront/ui-kit/hooks/useIsomorphicEffect';
import { type ReactNode, useMemo, useState } from 'react';
import { CatalogView } from './data/CatalogView';
import { FollowersCountStateProvider } from './data/FollowersCountContext';
import { StoreContext } from './data/StoreContext';
import { StoreDetail, type StoreRecord } from './data/StoreDetail';
import { useStoreParams } from './data/useStoreParams';
import { showStore, takePlace } from './logic/storesInView';

type Props = { slug: string; children?: ReactNode };

/** Makes a store the one in view once its details have loaded; suspends until then. */
export function StoreProvider({ slug, children }: Props) {
  // Fetched in parallel with the details, for which the next line waits.
  useMemo(() => prefetchData(CatalogView({ storeSlug: slug })), [slug]);
  const store = useData(StoreDetail({ slug, params: useStoreParams() }));
  useTellOfStore(store);

  const inView = useMemo(() => ({ store }), [store]);
  const { storeId, followersCount } = store;
  return (
    <StoreContext value={inView}>
      <FollowersCountStateProvider initialState={{ [storeId]: { followersCount: followersCount ?? 0 } }}>
        <StoreCartContainer storeId={storeId}>{children}</StoreCartContainer>
      </FollowersCountStateProvider>
    </StoreContext>
  );
}

/**
 * Sets the store in view for analytics, the session and the seller's pixel, before its first screen reports
 * anything.
 */
function useTellOfStore(store: StoreRecord) {
  const userInfo = useUserInfo();
  const [place] = useState(takePlace);

  useIsomorphicEffect(
    () =>
      showStore(place, () => {
        Analytics.setStoreId(store.storeId);
        Session.getInstance().storeId = store.storeId;
        initMetaPixel({
          storeInfo: store,
          platform: platformOS,
          userInfo,
          deviceInfo: Device.getInstance(),
          userAgent: getUserAgentAndApp()[0],
        });
      }),
    [place, store, userInfo],
  );
}
