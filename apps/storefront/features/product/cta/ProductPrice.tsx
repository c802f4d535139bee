import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductRecord, ProductVariant } from '@storefront/features/store/data/CatalogView';
import { sellingPrice } from '@storefront/ui-kit/format/sellingPrice';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { StyleSheet, View } from 'react-native';
import { canAddProductWithPrice } from '../data/canAddProductWithPrice';

type Props = Pick<ProductRecord, 'productType'> &
  Pick<ProductVariant, 'price' | 'discountedPrice' | 'discountPercent'>;

export const PRICE_ON_REQUEST_LABEL = '*Price on request';

export const PRODUCT_PRICE_TEST_IDS = {
  PRODUCT_PRICE: 'product-price',
  DISCOUNT_PRICE: 'discount-price',
  DISCOUNT_PERCENT_LABEL: 'discount-percent-label',
};

/** The price of a variant, beside its button. */
export function ProductPrice({ productType = 'PHYSICAL', ...prices }: Props) {
  const { value } = useTheme();
  const price = canAddProductWithPrice(productType, prices.price) ? sellingPrice(prices) : null;
  if (!price) {
    return (
      <Text category="s1" weight="bold">
        {PRICE_ON_REQUEST_LABEL}
      </Text>
    );
  }
  const { selling, full, off } = price;
  return (
    <View>
      <View style={styles.row}>
        {selling === 0 ? (
          <FreeTag />
        ) : (
          <Text category="b1" weight="bold" testID={PRODUCT_PRICE_TEST_IDS.PRODUCT_PRICE}>
            {`₹${selling}`}
          </Text>
        )}
        {!!off && (
          <View style={[styles.label, { backgroundColor: value['color-warning-25'] }]}>
            <Text
              category="b3"
              color="color-warning-600"
              testID={PRODUCT_PRICE_TEST_IDS.DISCOUNT_PERCENT_LABEL}
            >
              {`(${off}% Off)`}
            </Text>
          </View>
        )}
      </View>
      {full !== undefined && (
        <Text
          category="b3"
          color="color-basic-45"
          testID={PRODUCT_PRICE_TEST_IDS.DISCOUNT_PRICE}
          style={styles.struck}
        >
          {`₹${full}`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { paddingHorizontal: 4, borderRadius: 4 },
  struck: { textDecorationLine: 'line-through' },
});
