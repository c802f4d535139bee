import { CatalogView, type ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';

const NONE: ProductRecord[] = [];

/** The products of the store in view; none until its catalogue is there. */
export const useGetProducts = () =>
  useCachedData(CatalogView({ storeSlug: useStoreInfo().slug }))?.products ?? NONE;
