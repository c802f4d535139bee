import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { useCallback } from 'react';
import { StoreDetail } from './StoreDetail';
import { useStoreParams } from './useStoreParams';

/** Returns a function that fetches a store's details again; components that show them suspend meanwhile. */
export function useStoreRefetch(slug: string) {
  const { saveLaterXptrigger } = useStoreParams();
  return useCallback(
    () => invalidate(StoreDetail({ slug, params: { saveLaterXptrigger } })),
    [slug, saveLaterXptrigger],
  );
}
