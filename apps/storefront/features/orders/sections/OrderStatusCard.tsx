import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { PaymentProgress } from '@storefront/features/checkout/data/PaymentProgress';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { StyleSheet, View } from 'react-native';
import { CancelOrderDialog } from '../components/CancelOrderDialog';
import type { Order } from '../data/Order';
import { useOrderBasedDeliveryETA } from '../data/useOrderBasedDeliveryETA';
import { ORDER_EVENTS } from '../events';
import { useCancelOrderUtil } from '../logic/useCancelOrderUtil';
import { useOrderTracking } from '../logic/useOrderTracking';
import { useReorderItems } from '../useReorderItems';
import { OrderRatingCard } from './OrderRatingCard';
import { OrderStatusCta } from './OrderStatusCta';
import { OrderStatusSection } from './OrderStatusSection';

type Props = {
  order: Order;
  /** Called when the payment can no longer be repeated. */
  onRetryPaymentTimeout?: () => void;
};

/** The state of a signed-in shopper's order, with the possible action. */
export function OrderStatusCard({ order, onRetryPaymentTimeout }: Props) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const navigation = useNavigation<StorefrontNavigation>();
  const { id, status, storeDetails, rating } = order;
  const { fetchOrderETA, deliveryETAinDays } = useOrderBasedDeliveryETA(storeDetails.id);
  const reorder = useReorderItems(storeDetails.id, storeDetails.slug);
  const cancelling = useCancelOrderUtil(order);
  const info = useOrderTracking({
    ...order,
    orderStatus: status,
    consumer: 'OrderDetailsScreen',
    orderDeliveryETA: deliveryETAinDays,
    onTimeout: onRetryPaymentTimeout,
  });
  const isDelivered = status === 'DELIVERED';
  useOnMount(() => {
    if (isDelivered) Analytics.impressionEvent({ category: ORDER_EVENTS.RATING_BAR, label: id });
    fetchOrderETA(order);
  });

  const act = async () => {
    switch (info?.ctaType) {
      case 'Track':
        return navigation.navigate('Tracking', { id });
      case 'Reorder':
        return reorder(order);
      case 'Cancel':
        return cancelling.showCancelOrderDialog();
      case 'RetryPayment':
        await PaymentProgress.clear();
        navigation.navigate('Payment', { screen: 'PaymentHome', params: { orderId: id } });
    }
  };

  const line = <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />;
  const cta = info && info.ctaType !== 'None' && (
    <OrderStatusCta
      order={order}
      ctaType={info.ctaType}
      onCtaPress={act}
      btnStyle={isLarge && styles.narrow}
    />
  );
  const isInTitle = isLarge && status === 'IN_TRANSIT';
  const ratingCard = isDelivered && (
    <OrderRatingCard
      rated={Boolean(rating?.value)}
      value={rating?.value ?? 0}
      isStoreEnabled={storeDetails.enabled !== false}
      orderId={id}
      storeId={storeDetails.id}
      lgDirection="column"
    />
  );
  const hasRating = isDelivered && (storeDetails.enabled !== false || Boolean(rating?.value));
  const note = info?.body?.sellerCancellationReason;
  const hasNoteBelow = Boolean(note) && !isLarge;

  return (
    <View>
      <Card style={[styles.card, hasNoteBelow && styles.joinedBelow]}>
        <OrderStatusSection header={info?.header} body={info?.body} status={status} cta={isInTitle && cta} />
        {note && isLarge && (
          <>
            {line}
            <Text category="b1" weight="bold" color="color-basic-60">
              Seller note: <Text category="s3">{`“${note}”`}</Text>
            </Text>
          </>
        )}
        {!isLarge && hasRating && line}
        {!isLarge && ratingCard}
        {!isLarge && isDelivered && cta && line}
        {!isInTitle && cta}
        {isLarge && hasRating && line}
        {isLarge && ratingCard}
      </Card>
      {hasNoteBelow && (
        <Card style={[styles.note, { backgroundColor: value['color-warning-25'] }]}>
          <Text category="b2" weight="bold" color="color-basic-60">
            {`Note from ${storeDetails.name}:`}
          </Text>
          <Text category="b2" color="color-basic-60">{`“${note}”`}</Text>
        </Card>
      )}
      <CancelOrderDialog cancelling={cancelling} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  line: { marginTop: 0 },
  narrow: { maxWidth: '30%', alignSelf: 'flex-start' },
  joinedBelow: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  note: { gap: 4, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
