import { ApiError } from '@storefront/shell/api/ApiError';
import { dataOf } from '@storefront/shell/api/dataOf';
import { ProductViewEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import {
  type Catalog,
  ProductBadgeEntity,
  ProductCategoryEntity,
  ProductEntity,
  type ProductRecord,
  productOf,
} from './CatalogView';

type Request = { storeSlug: string; productId: string };

export type ProductDetails = Omit<Catalog, 'products'> & {
  product: ProductRecord;
  recommendedProductIds?: string[];
};

export async function fetchProductView({ storeSlug, productId }: Request): Promise<ProductDetails> {
  const response = await getApiClient().get<Partial<ProductDetails>>({
    endpoint: fillEndpoint(ProductViewEndpoint, { storeSlug, productId }),
  });
  const view = dataOf(response, 'Could not fetch product');
  const { product } = view;
  if (!product?.id) throw new ApiError('Could not fetch product');
  return {
    ...view,
    product: productOf(product),
    categories: readRecords(view.categories),
    badges: readRecords(view.badges),
  };
}

/** One product, with the recommended ones. */
export const ProductView = defineEndpoint({
  name: 'ProductView',
  key: ({ productId }: Request) => `product_view_${productId}`,
  fetch: fetchProductView,
  shape: { product: ProductEntity, categories: [ProductCategoryEntity], badges: [ProductBadgeEntity] },
});
