import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { fetchData, readData } from '@storefront/shell/dataCache/dataCache';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { useStoreId } from './StoreContext';
import { StoreFollowStatus } from './StoreFollowStatus';

/** Whether the shopper follows a store, by default the one in view; null until it is known. */
export function useFollowStoreStatus(id?: string) {
  const resource = StoreFollowStatus({ storeId: useStoreId(id) });
  const signedIn = useSignedIn();
  const status = useCachedData(resource)?.follow ?? null;
  const [fetch, loading, error] = useRun(async () => {
    if (signedIn && !readData(resource)) await fetchData(resource);
  });
  return { status, loading, error, fetch };
}
