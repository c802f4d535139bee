import { ProductEntity } from '@storefront/features/store/data/CatalogView';
import { useRecord } from '@storefront/shell/dataCache/useRecord';

/** The product from any cached answer; never fetches. */
export const useGetProduct = (productId: string) => useRecord(ProductEntity, productId);
