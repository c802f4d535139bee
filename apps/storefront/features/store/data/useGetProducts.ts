import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { CatalogView, type ProductRecord } from './CatalogView';
import { useStoreInfo } from './StoreContext';

const NONE: ProductRecord[] = [];

/** The products of the store in view; empty until its catalogue has loaded. */
export const useGetProducts = () =>
  useCachedData(CatalogView({ storeSlug: useStoreInfo().slug }))?.products ?? NONE;

/** Whether the store in view sells anything that is delivered. */
export const useHasPhysicalProducts = () =>
  useGetProducts().some(({ productType }) => productType === 'PHYSICAL');
