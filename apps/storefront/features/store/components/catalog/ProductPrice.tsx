import { Text } from '@storefront/design/text/Text';
import { RUPEE_SYMBOL, ZERO_PRICE } from '@storefront/shell/constants/common';
import { isNumber } from '@storefront/ui-kit/format/numbers';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '../../data/CatalogView';

type Props = Pick<ProductRecord, 'price' | 'discountedPrice' | 'discountPercent'>;

/** What a product costs, before and after its discount. */
export function ProductPrice({ price, discountedPrice, discountPercent }: Props) {
  if (!isNumber(price)) {
    return (
      <Text category="b2" color="medium">
        *Price on request
      </Text>
    );
  }
  if (price === ZERO_PRICE) return <FreeTag />;

  const isDiscounted = isNumber(discountedPrice) && discountedPrice !== price;
  return (
    <View style={styles.prices}>
      {discountedPrice === ZERO_PRICE ? (
        <FreeTag />
      ) : (
        <Text category="b1" weight="bold">
          {RUPEE_SYMBOL}
          {isDiscounted ? discountedPrice : price}
          {isDiscounted && discountPercent ? (
            <Text category="b2" weight="regular" color="color-warning-700">
              {` (${discountPercent}% Off)`}
            </Text>
          ) : null}
        </Text>
      )}
      {isDiscounted && (
        <Text category="b3" weight="regular" color="color-basic-60" style={styles.struck}>
          {RUPEE_SYMBOL}
          {price}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { gap: 2 },
  struck: { textDecorationLine: 'line-through' },
});
