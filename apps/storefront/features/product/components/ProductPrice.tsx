import { useOnMount } from '@platform/useOnMount';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import {
  META_PIXEL_CONTENT_CATEGORY,
  META_PIXEL_EVENT_NAMES,
} from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { RUPEE_SYMBOL } from '@storefront/shell/constants/common';
import { sellingPrice } from '@storefront/ui-kit/format/sellingPrice';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { StyleSheet, View } from 'react-native';
import { COPIES } from '../cta/ctaState';
import { ProductCta } from '../cta/ProductCta';
import { PRICE_ON_REQUEST_LABEL } from '../cta/ProductPrice';
import { SingleActionProductCta } from '../cta/SingleActionProductCta';
import { ARD_EVENTS } from '../events';

type Props = {
  product: ProductRecord;
  selectedVariant: ProductVariant | null;
  /** The selected combination isn't sold. */
  isUnsold: boolean;
};

/** The price of the selected variant, beside the product's button. */
export function ProductPrice({ product, selectedVariant, isUnsold }: Props) {
  const isLarge = useScreenSize() === ScreenSize.Large;
  const { id, price, inStock } = product;
  useOnMount(() => {
    if (!inStock) return;
    Analytics.impressionEvent({
      category: price ? ARD_EVENTS.ADD_TO_CART : ARD_EVENTS.ENQUIRE_PRICE,
      label: id,
    });
  });

  return (
    <>
      <View style={[styles.row, { marginTop: isLarge ? 20 : selectedVariant || isUnsold ? 24 : 16 }]}>
        {isUnsold ? (
          <View style={styles.alone}>
            <SingleActionProductCta
              ctaText={COPIES.UNAVAILABLE}
              ctaIconColor="color-basic-0"
              ctaBackground="color-basic-30"
              ctaStyle={styles.button}
              singleActionHandler={() => {}}
            />
          </View>
        ) : (
          <>
            <Price {...(selectedVariant ?? product)} />
            <PriceCta product={product} selectedVariant={selectedVariant} />
          </>
        )}
      </View>
      <Divider style={styles.divider} />
    </>
  );
}

function Price(prices: Pick<ProductRecord, 'price' | 'discountedPrice' | 'discountPercent'>) {
  const { value } = useTheme();
  const price = sellingPrice(prices);
  if (!price) {
    return (
      <Text category="b1" weight="medium" style={styles.price}>
        {PRICE_ON_REQUEST_LABEL}
      </Text>
    );
  }
  const { selling, full, off } = price;
  return (
    <View style={styles.price} testID="pdp-price">
      <View style={styles.amounts}>
        {selling === 0 ? (
          <FreeTag scale={1.2} />
        ) : (
          <Text category="header_H4_Black" weight="regular">
            {`${RUPEE_SYMBOL} ${selling}`}
          </Text>
        )}
        {!!off && (
          <Text
            category="b3"
            color="color-warning-800"
            style={[
              styles.percent,
              {
                backgroundColor: value['color-warning-50'],
                borderBottomColor: value['color-warning-600'],
              },
            ]}
          >
            {`(${off}% Off)`}
          </Text>
        )}
      </View>
      {full !== undefined && (
        <Text category="b2" color="color-basic-60" style={styles.struck}>
          {`${RUPEE_SYMBOL}${full}`}
        </Text>
      )}
    </View>
  );
}

function PriceCta({ product, selectedVariant }: Pick<Props, 'product' | 'selectedVariant'>) {
  const { value } = useTheme();
  const { price, discountedPrice } = selectedVariant ?? product;
  const tellOfAdd = () =>
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.ADD_TO_CART, {
      content_name: product.name,
      value: String(discountedPrice ?? price),
      content_category: META_PIXEL_CONTENT_CATEGORY.PRODUCT_DETAILS,
    });
  return (
    <ProductCta
      product={product}
      variant={selectedVariant}
      place="page"
      onAdd={tellOfAdd}
      style={state => [
        styles.button,
        { borderColor: state === 'UNAVAIALBLE' ? value['color-basic-15'] : 'transparent' },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  price: { flex: 1 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  percent: { paddingHorizontal: 4, borderRadius: 4, borderBottomWidth: 1, overflow: 'hidden' },
  struck: { textDecorationLine: 'line-through' },
  button: { height: 40, minHeight: 40, minWidth: 136, maxWidth: 160, borderRadius: 8 },
  alone: { marginLeft: 'auto' },
  divider: { marginVertical: 24 },
});
