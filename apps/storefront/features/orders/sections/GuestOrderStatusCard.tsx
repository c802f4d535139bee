import { useOnMount } from '@platform/useOnMount';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { StyleSheet, View } from 'react-native';
import type { Order } from '../data/Order';
import { useOrderBasedDeliveryETA } from '../data/useOrderBasedDeliveryETA';
import { ORDER_EVENTS } from '../events';
import { useGuestCheckoutOrderTracking } from '../logic/useOrderTracking';
import { OrderRatingCard } from './OrderRatingCard';
import { OrderStatusDescription } from './OrderStatusDescription';

type Props = { order: Order; onRetryPaymentTimeout?: () => void };

/** The state of an order that was placed without a login. */
export function GuestOrderStatusCard({ order, onRetryPaymentTimeout }: Props) {
  const { value } = useTheme();
  const { id, status, storeDetails, rating, orderKey } = order;
  const { fetchOrderETA, deliveryETAinDays } = useOrderBasedDeliveryETA(storeDetails.id);
  const info = useGuestCheckoutOrderTracking({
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

  return (
    <View style={[styles.card, { backgroundColor: value['color-basic-0'] }]}>
      <View style={styles.status}>
        <OrderStatusDescription status={status} header={info?.header} body={info?.body} />
      </View>
      {isDelivered && (
        <OrderRatingCard
          rated={Boolean(rating?.value)}
          value={rating?.value ?? 0}
          isStoreEnabled={storeDetails.enabled !== false}
          orderId={id}
          storeId={storeDetails.id}
          orderKey={orderKey}
          lgDirection="column"
          style={[styles.rating, { backgroundColor: value['color-warning-25'] }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden' },
  status: { padding: 16 },
  rating: { padding: 16 },
});
