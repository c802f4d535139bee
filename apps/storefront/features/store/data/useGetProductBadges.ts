import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { useMemo } from 'react';
import { CatalogView } from './CatalogView';
import { useStoreInfo } from './StoreContext';

/** What the seller marks products with, such as "Recommended". */
export function useGetProductBadges() {
  const { slug } = useStoreInfo();
  const badges = useCachedData(CatalogView({ storeSlug: slug }))?.badges;
  return useMemo(() => badges?.filter(({ active }) => active) ?? [], [badges]);
}
