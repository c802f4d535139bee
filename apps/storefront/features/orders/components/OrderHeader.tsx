import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useLeaveScreen } from '@storefront/navigation/useLeaveScreen';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

type Props = {
  title: string;
  subtitle: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The width of the help button, with space around it. A stack's header would grow beyond it with its content. */
const HELP = 52;

/** The back button and two lines about the order: the left side of the header on the order's pages. */
export function OrderHeader({ title, subtitle, containerStyle }: Props) {
  const leave = useLeaveScreen();
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.row, { maxWidth: width - HELP }, containerStyle]}>
      <SvgIcon
        icon="ArrowLeft"
        width={20}
        height={20}
        color="color-secondary-400"
        accessibilityLabel="Back"
        hitSlop={16}
        onPress={leave}
      />
      <View style={styles.lines}>
        <HeaderText category="b1" weight="bold" color="highest" numberOfLines={1} selectable>
          {title}
        </HeaderText>
        <HeaderText category="b3" weight="regular" color="medium" numberOfLines={1} selectable>
          {subtitle}
        </HeaderText>
      </View>
    </View>
  );
}

type InfoProps = {
  orderId: string;
  /** The date as it is shown. */
  orderDate: string;
  numberOfItems: number;
  /** Rupees. */
  orderValue?: number;
  isGuestOrder: boolean;
};

export function OrderHeaderInfo({ orderId, orderDate, numberOfItems, orderValue, isGuestOrder }: InfoProps) {
  const amount = formatNumberWithIndianSystem(orderValue, { showRupeeSymbol: true });
  return (
    <OrderHeader
      title={`Order #${orderId}`}
      subtitle={isGuestOrder ? `Placed on ${orderDate}` : `${orderDate}, ${numberOfItems} items, ${amount}`}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingLeft: 16 },
  lines: { flexShrink: 1, gap: 2 },
});
