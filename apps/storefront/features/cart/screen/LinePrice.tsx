import { Text } from '@storefront/design/text/Text';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { sellingPrice } from '@storefront/ui-kit/format/sellingPrice';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { StyleSheet, View } from 'react-native';

type Props = { price?: number; discountedPrice?: number; quantity: number };

/** The total of a cart's line, and the total without its discount. */
export function LinePrice({ quantity, ...prices }: Props) {
  const isLarge = useIsDesktop();
  const { selling = 0, full } = sellingPrice(prices) ?? {};
  const total = (each: number) => formatNumberWithIndianSystem(each * quantity, { showRupeeSymbol: true });
  return (
    <View style={isLarge ? styles.column : styles.row}>
      {selling === 0 ? (
        <FreeTag />
      ) : (
        <Text weight="bold" color="high" style={styles.total}>
          {total(selling)}
        </Text>
      )}
      {full !== undefined && (
        <Text color="color-basic-45" style={styles.before}>
          {total(full)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  column: { alignItems: 'flex-end', gap: 4 },
  total: { fontSize: 14 },
  before: { fontSize: 11, textDecorationLine: 'line-through' },
});
