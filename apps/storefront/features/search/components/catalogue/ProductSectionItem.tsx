import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { canAddProductWithPrice } from '@storefront/features/product/data/canAddProductWithPrice';
import { ProductCardCta } from '@storefront/features/store/catalogue/ProductCardCta';
import { ProductPicture } from '@storefront/features/store/catalogue/ProductPicture';
import { ProductPressable } from '@storefront/features/store/catalogue/ProductPressable';
import { ProductPrice } from '@storefront/features/store/catalogue/ProductPrice';
import { RECOMMENDED } from '@storefront/features/store/catalogue/RecommendedBadge';
import type { ProductBadgeRecord, ProductRecord } from '@storefront/features/store/data/CatalogView';
import { SF_ANALYTICS_EVENT_NAMES } from '@storefront/features/store/events';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import {
  META_PIXEL_CONTENT_CATEGORY,
  META_PIXEL_EVENT_NAMES,
} from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { getTextualDescription } from '@storefront/ui-kit/format/getTextualDescription';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { VariantsLabelWithSize } from '@storefront/ui-kit/widgets/VariantsLabelWithSize';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  item: ProductRecord;
  index: number;
  /** The badges of the store. */
  badges: readonly ProductBadgeRecord[];
  onProductPress: (item: ProductRecord) => void;
};

const SIZE = 120;
const WIDGET = 'search';

/** A product among the search results. */
export const ProductSectionItem = memo(function ProductSectionItem({
  item,
  index,
  badges,
  onProductPress,
}: Props) {
  const { value } = useTheme();
  const context = {
    itemId: item.id,
    sfWidget: WIDGET,
    hasRecommendedTag: item.badges.includes(RECOMMENDED),
    isAvailable: item.inStock,
    index,
    productType: item.productType,
  };
  const tellOfSight = (isInView: boolean) => {
    if (isInView) Analytics.impressionEvent({ category: SF_ANALYTICS_EVENT_NAMES.PRODUCT_CARD, context });
  };
  const tellOfAdd = () => {
    Analytics.clickEvent({ category: SF_ANALYTICS_EVENT_NAMES.PRODUCT_CARD_ADD, context });
    // A product without a price can't be added.
    if (!canAddProductWithPrice(item.productType ?? 'PHYSICAL', item.price)) return;
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.ADD_TO_CART, {
      content_name: item.name,
      value: String(item.discountedPrice ?? item.price),
      content_category: META_PIXEL_CONTENT_CATEGORY.SF_HOME,
    });
  };

  const description = getTextualDescription(item.description);
  const hasPicture = getMediaAssets(item).length > 0;
  return (
    <InView onChange={tellOfSight}>
      <ProductPressable product={item} onPress={() => onProductPress(item)} style={styles.row}>
        <View style={styles.texts}>
          {/* Products usually contain the names of their badges, but those of some services the ids. */}
          <Badges
            badges={badges.filter(({ id, name }) => [id, name].some(one => item.badges.includes(one)))}
          />
          <View>
            <Text weight="bold" color="high" numberOfLines={2}>
              {item.name}
            </Text>
            <VariantsLabelWithSize options={item.variantDetails?.options} />
          </View>
          <ProductPrice {...item} />
          {description ? (
            <Text category="b2" color="medium" numberOfLines={2}>
              {description}
            </Text>
          ) : null}
        </View>
        <View style={[styles.side, hasPicture && styles.withPicture]}>
          {hasPicture && (
            <ProductPicture
              product={item}
              width={SIZE}
              height={SIZE}
              request={{ width: SIZE, height: SIZE }}
              testID="product-search-image"
              style={{ ...styles.picture, borderColor: value['color-basic-15'] }}
            />
          )}
          <ProductCardCta product={item} sfWidget={WIDGET} height={40} onItemAddCallback={tellOfAdd} />
        </View>
      </ProductPressable>
    </InView>
  );
});

function Badges({ badges }: { badges: readonly ProductBadgeRecord[] }) {
  const { value } = useTheme();
  if (!badges.length) return null;
  return (
    <View style={styles.badges}>
      {badges.map(({ id, name }) => (
        <View key={id} style={[styles.badge, { backgroundColor: value['color-critical-300'] }]}>
          <Text weight="bold" color="color-basic-0" numberOfLines={1} style={styles.badgeText}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginVertical: 16 },
  texts: { flex: 1, gap: 12 },
  side: { width: SIZE, gap: 12 },
  withPicture: { marginBottom: 20 },
  picture: { borderWidth: 1, borderRadius: 12 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  badge: { maxWidth: '100%', paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
  badgeText: { fontSize: 10, lineHeight: 14, letterSpacing: 0.3, textTransform: 'uppercase' },
});
