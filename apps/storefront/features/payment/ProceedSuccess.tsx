import { useHardwareBack } from '@platform/useHardwareBack';
import { useOnMount } from '@platform/useOnMount';
import { webPage } from '@platform/webPage';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Text } from '@storefront/design/text/Text';
import { useDeliveryETAContextStatus } from '@storefront/features/orders/data/useDeliveryETAContextStatus';
import type { PaymentProceedRoutes, SharedRoutes } from '@storefront/navigation/routes';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { RemoteLottie } from '@storefront/ui-kit/media/RemoteLottie';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PaymentMainContainer } from './components/PaymentMainContainer';
import { ORDER_SUCCESS_COPY } from './copies';
import { usePaymentStoreId } from './data/usePaymentStore';
import { paidTransactions } from './logic/startedPayments';
import { useLeavePayment } from './logic/useLeavePayment';

type Props =
  | NativeStackScreenProps<PaymentProceedRoutes, 'PaymentSuccess'>
  /** The route after an order that costs nothing. */
  | NativeStackScreenProps<SharedRoutes, 'OrderConfirmed'>;

const SHOWN_MS = 2000;
/** The animation's proportions. */
const HEIGHT_BY_WIDTH = 0.93;
const WIDTH_ON_PAGE = 300;

/** Celebrates an order, then opens its page; or the store, when only the server knows the order. */
export function ProceedSuccess({ route }: Props) {
  const { orderId = '', storeName = 'Store', orderType } = route.params ?? {};
  const { isDeliveryETAAvailable, selectedAddress } = useDeliveryETAContextStatus(usePaymentStoreId());
  const leave = useLeavePayment();
  const window = useWindowDimensions();
  const width = webPage ? WIDTH_ON_PAGE : window.width;
  // A link can open the screen without a payment, so the payment is checked.
  const isTrue = route.name === 'OrderConfirmed' || paidTransactions.has(route.params?.transactionId ?? '');

  useOnMount(() => {
    if (!isTrue) return leave(orderId);
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.PURCHASE, { content_name: orderId });
    const timer = setTimeout(leave, SHOWN_MS, orderId);
    return () => clearTimeout(timer);
  });
  // "Back" must not lead to the payment, which lies below.
  useHardwareBack(() => leave(orderId), isTrue);

  if (!isTrue) return null;
  return (
    <PaymentMainContainer backgroundColor="color-background-primary">
      <View style={styles.page}>
        <View style={{ height: HEIGHT_BY_WIDTH * width }}>
          <RemoteLottie id="order-placed.json" width={width} showLoader />
        </View>
        <Text category="h4" weight="bold" color="highest" role="heading" style={[styles.text, styles.title]}>
          {ORDER_SUCCESS_COPY.YAAY_ORDER_PLACED}
        </Text>
        {isDeliveryETAAvailable && orderType === 'PHYSICAL' && (
          <Text category="b2" color="medium" style={styles.text}>
            {`${storeName} ${ORDER_SUCCESS_COPY.DELIVERY_IN_DAYS}${selectedAddress.deliveryEta}`}
          </Text>
        )}
      </View>
    </PaymentMainContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 48 },
  text: { maxWidth: 220, textAlign: 'center' },
});
