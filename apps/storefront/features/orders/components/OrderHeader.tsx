import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useLeaveScreen } from '@storefront/navigation/useLeaveScreen';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  title: string;
  subtitle: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The back button and two lines about the order: the left side of the header on the order's pages. */
export function OrderHeader({ title, subtitle, containerStyle }: Props) {
  const leave = useLeaveScreen();
  return (
    <View style={[styles.row, containerStyle]}>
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
        <Text category="b1" weight="bold" color="highest" numberOfLines={1} selectable>
          {title}
        </Text>
        <Text category="b3" weight="regular" color="medium" numberOfLines={1} selectable>
          {subtitle}
        </Text>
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
