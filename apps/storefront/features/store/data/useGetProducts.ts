import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { CatalogView, type ProductRecord } from './CatalogView';
import { useStoreInfo } from './StoreContext';

const NONE: ProductRecord[] = [];

/** The products of the store in view; none until its catalogue is there. */
export const useGetProducts = () =>
  useCachedData(CatalogView({ storeSlug: useStoreInfo().slug }))?.products ?? NONE;

/** Whether the store in view has anything to deliver. */
export const useHasPhysicalProducts = () =>
  useGetProducts().some(({ productType }) => productType === 'PHYSICAL');
