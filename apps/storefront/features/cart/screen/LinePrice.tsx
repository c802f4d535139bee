import { Text } from '@storefront/design/text/Text';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { formatNumberWithIndianSystem, isNumber } from '@storefront/ui-kit/format/numbers';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { StyleSheet, View } from 'react-native';

type Props = { price?: number; discountedPrice?: number; quantity: number };

/** What a line of the cart comes to, and what it would without its discount. */
export function LinePrice({ price = ZERO_PRICE, discountedPrice, quantity }: Props) {
  const isLarge = useIsDesktop();
  if (price === ZERO_PRICE) return <FreeTag />;

  const total = (each: number) => formatNumberWithIndianSystem(each * quantity, { showRupeeSymbol: true });
  const isDiscounted = isNumber(discountedPrice) && discountedPrice !== price;
  return (
    <View style={isLarge ? styles.column : styles.row}>
      {isDiscounted &&
        (discountedPrice === ZERO_PRICE ? (
          <FreeTag />
        ) : (
          <Text weight="bold" style={styles.total}>
            {total(discountedPrice)}
          </Text>
        ))}
      <Text
        weight={isDiscounted ? 'regular' : 'bold'}
        color={isDiscounted ? 'color-basic-45' : 'high'}
        style={isDiscounted ? styles.before : styles.total}
      >
        {total(price)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  column: { alignItems: 'flex-end', gap: 4 },
  total: { fontSize: 14 },
  before: { fontSize: 11, textDecorationLine: 'line-through' },
});
