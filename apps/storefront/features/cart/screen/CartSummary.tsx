import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';

/** The line below a header's title: the number of items, and the amount. */
export function CartSummary({ itemCount, totalAmount }: { itemCount: number; totalAmount: number }) {
  if (!itemCount) return null;
  const total = formatNumberWithIndianSystem(totalAmount, { showRupeeSymbol: true });
  return (
    <HeaderText category="b3" color="medium" numberOfLines={1}>
      {`${itemCount} item${itemCount > 1 ? 's' : ''}  |  ${total}`}
    </HeaderText>
  );
}
