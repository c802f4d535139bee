import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { PaymentProgress } from '@storefront/features/checkout/data/PaymentProgress';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { StyleSheet, View } from 'react-native';
import { JOIN_MEET_TEXT, ORDER_LIST_CTA } from '../copies';
import type { Order } from '../data/Order';
import { convertSecondsToMinutesAndSeconds, convertToReadableDateAndTime } from '../data/readableTimes';
import { ANALYTICS_COPIES, EVENTS_MAP } from '../events';
import { useItemsGist } from '../logic/itemsGist';
import { getOrderListInfo } from '../logic/orderListTexts';
import { useRetryCountdown } from '../logic/useRetryCountdown';
import { useReorderItems } from '../useReorderItems';
import { OrderStatus } from './OrderStatus';
import { RatingContainer } from './RatingContainer';

type Props = { order: Order; goToOrder: () => void; isActive: boolean };

/** An order in the list: its state, its items, and its one button. */
export function OrderInformation({ order, goToOrder, isActive }: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const openLink = useLinking();
  const { id, status, orderType = 'PHYSICAL', createdAt, items, storeDetails, metadata } = order;
  const { id: storeId, name: storeName = '' } = storeDetails;
  const reorder = useReorderItems(storeId, storeDetails.slug);
  const gist = useItemsGist(items, orderType);
  const hasFailed = status === 'TRANSACTION_FAILED';
  const secondsLeft = useRetryCountdown(hasFailed, createdAt);

  const info = getOrderListInfo(status, storeName, orderType, order.shippingDetails?.courierPartner);
  if (!info) return null;

  const { title, subTitle, titleColor = 'high', ctaType } = info;
  const appointmentLink = metadata?.appointmentLink;
  const canJoin = orderType === 'APPOINTMENT' && status === 'ACCEPTED' && appointmentLink;
  const refundId = order.refundDetails?.refundId;
  const meeting = {
    label: id,
    context: { status, orderId: id, vendorId: storeId, meetJoinPresent: Boolean(appointmentLink) },
  };

  const tellSeen = (isInView: boolean) => {
    if (!isInView) return;
    if (ctaType) {
      Analytics.impressionEvent({
        category: EVENTS_MAP[ctaType],
        label: id,
        context: { status, refundId },
      });
    }
    if (appointmentLink) {
      Analytics.impressionEvent({ category: ANALYTICS_COPIES.ACTIVE_ORDER_MEETING, ...meeting });
    }
  };
  const act = async () => {
    if (!ctaType) return;
    if (ctaType === 'RETRY_PAYMENT') await PaymentProgress.clear();
    Analytics.clickEvent({
      category: EVENTS_MAP[ctaType],
      label: id,
      context: ctaType === 'CHECK_REFUND' ? { status, refundId } : { status },
    });
    if (ctaType === 'REORDER') reorder(order);
    else if (ctaType === 'CHECK_REFUND') goToOrder();
    else navigation.navigate('Payment', { screen: 'PaymentHome', params: { orderId: id } });
  };
  const join = () => {
    if (!appointmentLink) return;
    openLink(appointmentLink);
    Analytics.clickEvent({ category: ANALYTICS_COPIES.JOIN_MEETING, ...meeting });
  };

  return (
    <InView onChange={tellSeen} style={styles.column}>
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text category="b2" weight="bold" color={titleColor}>
            {title}
          </Text>
          {!!subTitle && (
            <Text category="b3" color="medium">
              {subTitle}
            </Text>
          )}
        </View>
        {!!canJoin && (
          <Button size="small" color="positive" elevation={0} onPress={join} style={styles.pill}>
            {JOIN_MEET_TEXT}
          </Button>
        )}
      </View>
      <View style={styles.texts}>
        <Text category="b2">{gist.title}</Text>
        {!!gist.subtitle && (
          <Text category="b3" color="medium">
            {gist.subtitle}
          </Text>
        )}
        <Text category="b3" color="medium">
          {`Ordered on ${convertToReadableDateAndTime(createdAt)} • Order ID: #${id}`}
        </Text>
      </View>
      {secondsLeft > 0 && (
        <Text category="b3" color="critical">
          {`Payment failed. To continue with this order, please retry payment within ${convertSecondsToMinutesAndSeconds(secondsLeft)} mins.`}
        </Text>
      )}
      {(!isActive || hasFailed) && (
        <DashBorderLine borderColor={value['color-basic-5']} style={styles.line} />
      )}
      <OrderStatus order={order} />
      {status === 'DELIVERED' && (
        <RatingContainer
          orderId={id}
          orderStatus={status}
          rating={order.rating?.value ?? 0}
          storeName={storeName}
          storeId={storeId}
        />
      )}
      {ctaType && (
        <Button
          color={ctaType === 'RETRY_PAYMENT' ? 'positive' : 'tertiary'}
          elevation={1}
          textStyle={ctaType !== 'RETRY_PAYMENT' && { color: value['color-positive'] }}
          onPress={act}
        >
          {ORDER_LIST_CTA[ctaType]}
        </Button>
      )}
    </InView>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flexShrink: 1, flexGrow: 1, gap: 4 },
  pill: { borderRadius: 16 },
  line: { marginTop: 0 },
});
