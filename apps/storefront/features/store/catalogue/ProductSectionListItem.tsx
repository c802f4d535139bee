import { canAddProductWithPrice } from '@storefront/features/product/data/canAddProductWithPrice';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import {
  META_PIXEL_CONTENT_CATEGORY,
  META_PIXEL_EVENT_NAMES,
} from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import type { ProductRecord } from '../data/CatalogView';
import type { StoreRecord } from '../data/StoreDetail';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { ProductFullCard } from './ProductFullCard';
import { ProductLargeCard } from './ProductLargeCard';
import { ProductSmallCard } from './ProductSmallCard';
import { RECOMMENDED } from './RecommendedBadge';

export type CatalogLayout = NonNullable<NonNullable<StoreRecord['layoutConfig']>['listing']>;

type Props = {
  item: ProductRecord;
  onProductPress: (item: ProductRecord, position: number) => void;
  /** The position in the section of the first product in this row. */
  position: number;
  /** The product's column in the grid, otherwise its row. */
  index: number;
  width?: number;
  layout: CatalogLayout;
  hideBadge: boolean;
  /** For the grid only, as the other cards always have a cart button. */
  showAddToCart: boolean;
};

/** One product of the catalogue as a card. */
export const ProductSectionListItem = memo(function ProductSectionListItem({
  item,
  onProductPress,
  position,
  index,
  width,
  layout,
  hideBadge,
  showAddToCart,
}: Props) {
  const context = {
    itemId: item.id,
    sfWidget: 'catalog',
    hasRecommendedTag: item.badges.includes(RECOMMENDED),
    isAvailable: item.inStock,
    index,
    productType: item.productType,
    layout,
  };
  const tellOfSight = (isInView: boolean) => {
    if (isInView) Analytics.impressionEvent({ category: SF_ANALYTICS_EVENT_NAMES.PRODUCT_CARD, context });
  };
  const press = () => onProductPress(item, position);
  const cart = {
    sfWidget: 'catalog',
    onItemAddCallback() {
      Analytics.clickEvent({ category: SF_ANALYTICS_EVENT_NAMES.PRODUCT_CARD_ADD, context });
      // A product without a price can't be added.
      if (!canAddProductWithPrice(item.productType, item.price)) return;
      fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.ADD_TO_CART, {
        content_name: item.name,
        value: String(item.discountedPrice ?? item.price),
        content_category: META_PIXEL_CONTENT_CATEGORY.SF_HOME,
      });
    },
  };

  return (
    <InView onChange={tellOfSight} style={{ width }}>
      {layout === 'GRID' ? (
        <ProductSmallCard
          product={item}
          imageSize={width}
          onProductPress={press}
          {...(showAddToCart && cart)}
        />
      ) : layout === 'LIST' ? (
        <ProductLargeCard item={item} hideBadge={hideBadge} onProductPress={press} {...cart} />
      ) : (
        <ProductFullCard item={item} hideBadge={hideBadge} onProductPress={press} {...cart} />
      )}
    </InView>
  );
});
