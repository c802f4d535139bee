import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePaymentOrder } from '../../data/usePaymentOrder';
import { usePaymentStoreId } from '../../data/usePaymentStore';
import { PAYMENT_EVENTS } from '../../events';

type Props = { name: string; phone: string; email: string; address: string; style?: StyleProp<ViewStyle> };

/** The recipient of an order without a login. */
export function GuestDetails({ name, phone, email, address, style }: Props) {
  const { value } = useTheme();
  const navigation = useNavigation();
  const cart = useCartViewData(usePaymentStoreId() ?? '');
  const order = usePaymentOrder();
  const event = {
    category: PAYMENT_EVENTS.EDIT_DETAILS,
    context: {
      cartId: cart?.id || '-',
      productType: cart?.cartType || order?.orderType,
      paymentAmount: cart?.bill?.billTotal || order?.bill.billTotal,
      orderId: order?.id || '-',
      transactionId: order?.txnId,
    },
  };
  useOnMount(() => Analytics.impressionEvent(event));

  const edit = () => {
    Analytics.clickEvent(event);
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <View style={[styles.block, { backgroundColor: value['color-background-primary'] }, style]}>
      <View style={styles.row}>
        <View style={[styles.avatar, { backgroundColor: value['color-basic-5'] }]}>
          <SvgIcon icon="AccountFilled" width={16} height={16} color="color-basic-60" />
        </View>
        <View style={styles.texts}>
          <View>
            <Text category="b3" color="low">
              Order will be sent to
            </Text>
            {name !== '' && <Text>{name}</Text>}
          </View>
          <View>
            <Line caption="Contact: " text={phone} />
            <Line caption="Email: " text={email} />
          </View>
        </View>
        {/* An order keeps the details that it was made with. */}
        {!order && (
          <Text category="b2" weight="bold" color="positive" role="button" onPress={edit}>
            Edit details
          </Text>
        )}
      </View>
      <Text category="b3" color="low">
        {address}
      </Text>
    </View>
  );
}

const Line = ({ caption, text }: { caption: string; text: string }) => (
  <Text category="b3" color="low">
    {caption}
    <Text category="b3" color="highest">
      {text}
    </Text>
  </Text>
);

const styles = StyleSheet.create({
  block: { gap: SpacingValue['space-medium'], padding: SpacingValue['space-medium'], borderRadius: 16 },
  row: { flexDirection: 'row', gap: SpacingValue['space-small'] },
  avatar: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  texts: { flex: 1, gap: SpacingValue['space-small'] },
});
