import { LinearGradient } from '@platform/LinearGradient';
import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { ProductVariantValuesLabel } from '@storefront/features/product/cta/variants/ProductVariantValuesLabel';
import { getStoreBrandImageUrl } from '@storefront/features/store/data/storeImages';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { RUPEE_SYMBOL } from '@storefront/shell/constants/common';
import { PRODUCT_IMG_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { sellingPrice } from '@storefront/ui-kit/format/sellingPrice';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { SavedProduct } from '../data/SavedCarts';
import { SAVED_CARTS_EVENTS } from './events';

type Props = { product: SavedProduct; cartId: string; slug: string };

const PICTURE = { width: 68, height: 68 };
const SOLD_OUT_TINT = {
  colors: ['#FAEBE900', '#FAEBE9'],
  locations: [0.3, 1],
  start: { x: 0.09, y: 0.22 },
  end: { x: 0.78, y: 0.92 },
} as const;
const QUANTITY_FILL = {
  colors: ['#FFFFFF', '#F0F0F5', '#F0F0F5'],
  locations: [0.2, 0.7, 1],
  start: { x: 1, y: 0 },
} as const;

/** One product of a saved cart. Products that the seller made for the shopper have no page to open. */
export function StoreProduct({ product, cartId, slug }: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const { id, name, quantity, isAvailable = true, isCustom, imgId, mediaId, variantOptionValues } = product;
  const picture = imgId || mediaId;

  const event = { category: SAVED_CARTS_EVENTS.PRODUCT_DETAILS_CATEGORY, label: cartId, context: id };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each product
  useEffect(() => Analytics.impressionEvent(event), [id]);

  const open = () => {
    Analytics.clickEvent(event);
    navigation.navigate('Product', { slug, id });
  };
  return (
    <Pressable accessibilityRole="button" disabled={isCustom} hitSlop={{ top: 8, bottom: 8 }} onPress={open}>
      {!isAvailable && <LinearGradient {...SOLD_OUT_TINT} style={styles.tint} />}
      <View style={styles.row}>
        <View>
          <CdnImage
            {...PICTURE}
            id={
              (picture && getStoreBrandImageUrl(picture, { ...PICTURE, crop: 'thumb' }, true)) ||
              PRODUCT_IMG_FALLBACK
            }
            fallbackId={PRODUCT_IMG_FALLBACK}
            resizeMode="contain"
            style={[styles.picture, { borderColor: value['color-basic-15'] }, !isAvailable && styles.veiled]}
          />
          <LinearGradient
            {...QUANTITY_FILL}
            style={[styles.quantity, { borderColor: value['color-basic-0'] }]}
          >
            <Text category="b3" style={styles.count}>
              {quantity > 99 ? '99+' : quantity}
            </Text>
          </LinearGradient>
        </View>
        <View style={styles.texts}>
          <Text
            category="b2"
            weight="medium"
            color={isAvailable ? 'high' : 'color-basic-45'}
            numberOfLines={isCustom ? undefined : 2}
          >
            {name.trim()}
          </Text>
          <ProductVariantValuesLabel values={variantOptionValues} textProps={{ weight: 'regular' }} />
          <ProductPrice {...product} isAvailable={isAvailable} />
        </View>
      </View>
    </Pressable>
  );
}

type Price = Pick<SavedProduct, 'price' | 'discountedPrice' | 'discountPercent' | 'isAvailable'>;

export function ProductPrice({ isAvailable, ...prices }: Price) {
  const price = sellingPrice(prices);
  if (!price) return null;
  const { selling, full, off } = price;
  return (
    <View style={styles.price}>
      {selling === 0 ? (
        <FreeTag />
      ) : (
        <Text category="b2" weight="bold" color={isAvailable ? 'high' : 'color-basic-45'}>
          {RUPEE_SYMBOL + selling}
        </Text>
      )}
      {full !== undefined && (
        <Text category="b3" color="color-basic-45" style={styles.struck}>
          {RUPEE_SYMBOL + full}
        </Text>
      )}
      {!!off && (
        <Text category="b3" color={isAvailable ? 'color-warning-800' : 'color-basic-45'}>
          {`(${off}% Off)`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tint: { ...StyleSheet.absoluteFill, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  picture: { borderRadius: 8, borderWidth: StyleSheet.hairlineWidth },
  veiled: { opacity: 0.5 },
  quantity: {
    position: 'absolute',
    top: -10,
    right: -10,
    minWidth: 24,
    minHeight: 24,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 2,
  },
  count: { fontSize: 11, lineHeight: 14 },
  texts: { flex: 1, gap: 4 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  struck: { textDecorationLine: 'line-through' },
});
