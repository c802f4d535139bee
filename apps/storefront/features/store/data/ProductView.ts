import { dataOf } from '@storefront/shell/api/dataOf';
import { ProductViewEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import {
  type Catalog,
  ProductBadgeEntity,
  ProductCategoryEntity,
  ProductEntity,
  type ProductRecord,
} from './CatalogView';
import { readRecords } from './readRecords';

type Request = { storeSlug: string; productId: string };

export type ProductDetails = Omit<Catalog, 'products'> & {
  product: ProductRecord;
  recommendedProductIds?: string[];
};

export async function fetchProductView({ storeSlug, productId }: Request): Promise<ProductDetails> {
  const response = await getApiClient().get<ProductDetails>({
    endpoint: fillEndpoint(ProductViewEndpoint, { storeSlug, productId }),
  });
  const view = dataOf(response, 'Could not fetch product');
  return { ...view, categories: readRecords(view.categories), badges: readRecords(view.badges) };
}

/** One product, with what is recommended beside it. */
export const ProductView = defineEndpoint({
  name: 'ProductView',
  key: ({ productId }: Request) => `product_view_${productId}`,
  fetch: fetchProductView,
  shape: { product: ProductEntity, categories: [ProductCategoryEntity], badges: [ProductBadgeEntity] },
});
