import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { useMemo } from 'react';
import { catalogSections } from '../logic/catalogSections';
import { CatalogView } from './CatalogView';
import { useStoreInfo } from './StoreContext';

/** The sections of the catalogue of the store in view; none until it is there. */
export function useGetProductCategories() {
  const { slug, storeId } = useStoreInfo();
  const categories = useCachedData(CatalogView({ storeSlug: slug }))?.categories;
  const badges = useGetProductBadges();
  return useMemo(() => catalogSections(categories ?? [], badges, storeId), [categories, badges, storeId]);
}

/** What the seller marks products with, such as "Recommended". */
export function useGetProductBadges() {
  const { slug } = useStoreInfo();
  const badges = useCachedData(CatalogView({ storeSlug: slug }))?.badges;
  return useMemo(() => badges?.filter(({ active }) => active) ?? [], [badges]);
}
