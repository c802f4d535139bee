import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { useMemo } from 'react';
import { CatalogView } from './data/CatalogView';
import { type CatalogSection, catalogSections } from './logic/catalogSections';
import { useStoreInfo } from './StoreContext';

const NONE: CatalogSection[] = [];

/** The sections of the catalogue of the store in view; none until it is there. */
export function useGetProductCategories() {
  const { slug, storeId } = useStoreInfo();
  const catalog = useCachedData(CatalogView({ storeSlug: slug }));
  return useMemo(() => (catalog ? catalogSections(catalog, storeId) : NONE), [catalog, storeId]);
}
