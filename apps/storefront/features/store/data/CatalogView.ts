import { dataOf } from '@storefront/shell/api/dataOf';
import { CatalogViewEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';

type Prices = { price?: number; discountedPrice?: number; discountPercent?: number };

export type ProductVariant = Prices & {
  id: string;
  optionValueMap: Record<string, string>;
  defaultVariant?: boolean;
  available?: boolean;
};

export type ProductQuestion = {
  id: string;
  question: string;
  answerType: string;
  ansPlaceHolder?: string;
  required?: boolean;
  answer?: unknown;
};

/** Rupees; a product without a `price` is sold on request. */
export type ProductRecord = Prices & {
  id: string;
  storeId: string;
  name: string;
  /** The badges' names, such as "Recommended". */
  badges: string[];
  categories: unknown[];
  inStock: boolean;
  active: boolean;
  images: string[];
  mediaIds: string[];
  storeName: string;
  storeVerified: boolean;
  /** HTML, or plain text with line breaks. */
  description?: string;
  /** Physical when it is missing. */
  productType?: 'PHYSICAL' | 'PLAN' | 'DIGITAL' | 'APPOINTMENT';
  variantDetails?: {
    options: { name: string; displayName: string; values: string[] }[];
    variants: ProductVariant[];
  };
  variantOptionValues?: Record<string, string>;
  keyDetails?: { key: string; value: string }[];
  productDuration?: { value: number; unit: string };
  serviceDeliveryChannels?: string[];
  serviceDeliveryInfo?: string;
  digitalAssetInfo?: { type: string; extension?: string };
  form?: ProductQuestion[];
  enquiryForm?: ProductQuestion[];
};

export const ProductEntity = new Entity<ProductRecord>({
  name: 'Product',
  id: ({ id }) => id,
  defaults: {
    id: '',
    storeId: '',
    name: '',
    badges: [],
    categories: [],
    inStock: false,
    active: false,
    images: [],
    mediaIds: [],
    storeName: '',
    storeVerified: false,
  },
});

type Variants = NonNullable<ProductRecord['variantDetails']>;
type SentVariants = {
  options?: Partial<Variants['options'][number]>[];
  variants?: Partial<ProductVariant>[];
};

/** The format of older services. */
type SentProduct = Omit<ProductRecord, 'variantDetails'> & {
  imageIds?: string[];
  badgeIds?: string[];
  variantDetails?: SentVariants;
};

const variantsOf = ({ options, variants }: SentVariants): Variants => ({
  options: readRecords(options, ({ name }) => name).map(option => ({
    name: '',
    values: [],
    ...option,
    displayName: option.displayName || option.name || '',
  })),
  variants: readRecords(variants).map(variant => ({ id: '', optionValueMap: {}, ...variant })),
});

export const productOf = ({
  imageIds,
  badgeIds,
  variantDetails,
  ...product
}: SentProduct): ProductRecord => ({
  ...(imageIds && { images: imageIds }),
  ...(badgeIds && { badges: badgeIds }),
  ...product,
  ...(variantDetails && { variantDetails: variantsOf(variantDetails) }),
});

export type ProductCategoryRecord = {
  id: string;
  storeId: string;
  name: string;
  /** The products' ids, in the seller's order. */
  products: string[];
  displayOrder?: number;
  systemCategory?: boolean;
};

export const ProductCategoryEntity = new Entity<ProductCategoryRecord>({
  name: 'ProductCategory',
  // Category ids are only unique within a store.
  id: ({ id, storeId }) => (id && storeId ? `${id}/${storeId}` : id),
  defaults: { id: '', storeId: '', name: '', products: [] },
});

export type ProductBadgeRecord = { id: string; name: string; active: boolean; products: string[] };

export const ProductBadgeEntity = new Entity<ProductBadgeRecord>({
  name: 'ProductBadge',
  id: ({ id }) => id,
  defaults: { id: '', name: '', active: false, products: [] },
});

export type Catalog = {
  products: ProductRecord[];
  categories: ProductCategoryRecord[];
  badges: ProductBadgeRecord[];
};

export async function fetchCatalogView({ storeSlug }: { storeSlug: string }): Promise<Catalog> {
  const response = await getApiClient().get<Partial<Catalog>>({
    endpoint: fillEndpoint(CatalogViewEndpoint, { storeSlug }),
  });
  const { products, categories, badges } = dataOf(response, 'Could not fetch catalog');
  return {
    products: readRecords(products).map(productOf),
    categories: readRecords(categories),
    badges: readRecords(badges),
  };
}

/** A store's whole catalogue. */
export const CatalogView = defineEndpoint({
  name: 'CatalogView',
  fetch: fetchCatalogView,
  shape: { products: [ProductEntity], categories: [ProductCategoryEntity], badges: [ProductBadgeEntity] },
});
