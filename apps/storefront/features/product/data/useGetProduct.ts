import { ProductEntity } from '@storefront/features/store/data/CatalogView';
import { useRecord } from '@storefront/shell/dataCache/useRecord';

/** The product as any answer has brought it; never fetches. */
export const useGetProduct = (productId: string) => useRecord(ProductEntity, productId);
