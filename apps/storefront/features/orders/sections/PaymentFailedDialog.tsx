import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { PaymentProgress } from '@storefront/features/checkout/data/PaymentProgress';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { canBePaid } from '../data/isAwaitingPayment';
import type { Order } from '../data/Order';
import { ORDER_EVENTS } from '../events';

type Props = { show: boolean; order: Order; onDismiss: () => void };

/**
 * Says what happens to the money after a failed payment, and offers another way to pay. Never shows for a
 * paid order.
 */
export function PaymentFailedDialog({ show, order, onDismiss }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const isLarge = useIsDesktop();
  const { bottom } = useSafeAreaInsets();
  const { id: label, txnId, orderKey } = order;
  const event = { label, context: { transactionId: txnId || '-' } };

  const dismiss = () => {
    Analytics.clickEvent({ category: ORDER_EVENTS.PAYMENT_FAILED_DISMISS, ...event });
    onDismiss();
  };
  const retry = async () => {
    Analytics.clickEvent({ category: ORDER_EVENTS.PAYMENT_FAILED_RETRY, ...event });
    await PaymentProgress.clear();
    navigation.navigate('Payment', { screen: 'PaymentHome', params: { orderId: label, orderKey } });
    dismiss();
  };

  return (
    <BottomSheet
      open={show && canBePaid(order)}
      onClose={dismiss}
      onShow={() => Analytics.impressionEvent({ category: ORDER_EVENTS.PAYMENT_FAILED, ...event })}
      style={[styles.sheet, isLarge && styles.large]}
    >
      <DialogContent style={{ paddingBottom: bottom + 16 }}>
        <View style={styles.head}>
          <SvgIcon icon="Warning" color="color-critical" />
          <View style={styles.texts}>
            <Text category="h4">Payment failed</Text>
            <Text category="b2" color="medium">
              Any amount deducted will be refunded back to your account within 2-4 days.
            </Text>
          </View>
        </View>
        <Button onPress={retry} style={styles.retry}>
          Retry another payment method
        </Button>
        <Text
          category="btn3"
          weight="bold"
          color="critical"
          accessibilityRole="button"
          onPress={dismiss}
          style={styles.dismiss}
        >
          Dismiss
        </Text>
      </DialogContent>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  large: { borderRadius: 16 },
  head: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  retry: { marginTop: 24 },
  dismiss: { alignSelf: 'center', marginTop: 32 },
});
