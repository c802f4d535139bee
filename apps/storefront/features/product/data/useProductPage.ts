import { useErrorHandler } from '@platform/useErrorHandler';
import { ProductView } from '@storefront/features/store/data/ProductView';
import { ApiError } from '@storefront/shell/api/ApiError';
import { fetchData } from '@storefront/shell/dataCache/dataCache';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { Logger } from '@storefront/shell/Logger';
import { useEffect, useEffectEvent } from 'react';
import { useGetProduct } from './useGetProduct';

/** A product, at once if its store's catalogue is cached, and the recommended ones, a little later. */
export function useProductPage(storeSlug: string, productId: string) {
  const view = ProductView({ storeSlug, productId });
  const product = useGetProduct(productId);
  const recommendedProductIds = useCachedData(view)?.recommendedProductIds;
  const fail = useErrorHandler();

  const tellFailure = useEffectEvent((error: unknown) => {
    const isGone = error instanceof ApiError && error.isGone();
    // A failed refresh keeps the product on the screen, unless it can no longer be bought.
    if (product && !isGone) Logger.recordError(error);
    else fail(error);
  });
  const load = useEffectEvent(() => fetchData(view).catch(tellFailure));
  // biome-ignore lint/correctness/useExhaustiveDependencies(view.key): another product is another request
  useEffect(() => {
    load();
  }, [view.key]);

  return { product, recommendedProductIds };
}
