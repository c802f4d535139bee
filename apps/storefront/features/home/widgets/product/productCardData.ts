import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { WidgetRecord } from '../widgetRecord';

/** A product with its store, as the feed sends it. */
export type ProductCardData = Partial<
  Pick<
    ProductRecord,
    'id' | 'name' | 'images' | 'mediaIds' | 'price' | 'discountedPrice' | 'discountPercent' | 'description'
  >
> & {
  image?: string;
  imageIds?: string[];
  variantOptionDetails?: { options?: { displayName: string; values?: string[] }[] };
  storeId?: string;
  slug?: string;
  storeName?: string;
  storeLogo?: string;
  storeBadges?: { badgeType?: string }[];
  isStoreFollowed?: boolean;
  storeFollowersCount?: number;
};

export type ProductCardRecord = WidgetRecord<ProductCardData>;

export const isLargeCard = ({ size }: ProductCardRecord) => size === 'LARGE';
