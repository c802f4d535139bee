import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { ProductCardData } from './productCardData';

/** A card's product in the form that the enquiry sheet takes. */
export function getProductDetails({
  id = '',
  storeId = '',
  name = '',
  storeName = '',
  image,
  images = image ? [image] : [],
  mediaIds = image ? [image] : [],
  price,
  discountedPrice,
  description,
}: ProductCardData): ProductRecord {
  return {
    id,
    storeId,
    name,
    storeName,
    images,
    mediaIds,
    price,
    discountedPrice,
    description,
    badges: [],
    categories: [],
    storeVerified: true,
    inStock: true,
    active: true,
  };
}
