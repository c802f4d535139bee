import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { useMemo } from 'react';
import { catalogSections } from '../logic/catalogSections';
import { CatalogView } from './CatalogView';
import { useStoreInfo } from './StoreContext';

/** The catalogue sections of the store in view; empty until they have loaded. */
export function useGetProductCategories() {
  const { slug, storeId } = useStoreInfo();
  const categories = useCachedData(CatalogView({ storeSlug: slug }))?.categories;
  const badges = useGetProductBadges();
  return useMemo(() => catalogSections(categories ?? [], badges, storeId), [categories, badges, storeId]);
}

/** The seller's badges for products, such as "Recommended". */
export function useGetProductBadges() {
  const { slug } = useStoreInfo();
  const badges = useCachedData(CatalogView({ storeSlug: slug }))?.badges;
  return useMemo(() => badges?.filter(({ active }) => active) ?? [], [badges]);
}
