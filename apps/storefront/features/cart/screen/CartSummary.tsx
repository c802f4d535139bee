import { Text } from '@storefront/design/text/Text';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';

/** The line below a header's title: the number of items, and the amount. */
export function CartSummary({ itemCount, totalAmount }: { itemCount: number; totalAmount: number }) {
  if (!itemCount) return null;
  const total = formatNumberWithIndianSystem(totalAmount, { showRupeeSymbol: true });
  return (
    <Text category="b3" color="medium" numberOfLines={1}>
      {`${itemCount} item${itemCount > 1 ? 's' : ''}  |  ${total}`}
    </Text>
  );
}
