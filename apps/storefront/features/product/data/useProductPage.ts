import { useErrorHandler } from '@platform/useErrorHandler';
import { ProductView } from '@storefront/features/store/data/ProductView';
import { ApiError } from '@storefront/shell/api/ApiError';
import { useFetchedData } from '@storefront/shell/dataCache/useCachedData';
import { Logger } from '@storefront/shell/Logger';
import { useGetProduct } from './useGetProduct';

/** A product, at once if its store's catalogue is cached, and the recommended ones, a little later. */
export function useProductPage(storeSlug: string, productId: string) {
  const product = useGetProduct(productId);
  const fail = useErrorHandler();
  const view = useFetchedData(ProductView({ storeSlug, productId }), error => {
    const isGone = error instanceof ApiError && error.isGone();
    // A failed refresh keeps the product on the screen, unless it can no longer be bought.
    if (product && !isGone) Logger.recordError(error);
    else fail(error);
  });
  return { product, recommendedProductIds: view?.recommendedProductIds };
}
