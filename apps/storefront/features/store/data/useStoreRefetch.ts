import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { useCallback } from 'react';
import { StoreDetail } from './StoreDetail';
import { useStoreParams } from './useStoreParams';

/** Has a store's details fetched again; whoever shows them waits meanwhile. */
export function useStoreRefetch(slug: string) {
  const { saveLaterXptrigger } = useStoreParams();
  return useCallback(
    () => invalidate(StoreDetail({ slug, params: { saveLaterXptrigger } })),
    [slug, saveLaterXptrigger],
  );
}
