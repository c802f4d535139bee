import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { StyleSheet, View } from 'react-native';
import { CANCEL_ORDER, STORE_DELETED_TEXT } from '../copies';
import type { Order } from '../data/Order';
import { convertToReadableDateAndTime } from '../data/readableTimes';
import { useOrderBasedDeliveryETA } from '../data/useOrderBasedDeliveryETA';
import { ORDER_EVENTS } from '../events';
import { ORDER_JOURNEY } from '../logic/orderJourney';
import { useOrderTracking } from '../logic/useOrderTracking';
import { TrackingIndicator } from './TrackingIndicator';
import { TrackingLinks } from './TrackingLinks';

type Props = { order: Order; onCancel: () => void };

/** The steps of an order, with details of the current one. */
export function TrackingJourney({ order, onCancel }: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const { id: label, status, shippingDetails, storeDetails, statusUpdatedAt } = order;
  const isOpen = storeDetails.enabled !== false;
  const isDesktopWeb = useIsDesktopWeb();
  const { fetchOrderETA, deliveryETAinDays } = useOrderBasedDeliveryETA(storeDetails.id);
  const { header, body, ctaType } =
    useOrderTracking({
      orderStatus: status,
      shippingDetails,
      consumer: 'TrackingScreen',
      createdAt: order.createdAt,
      statusUpdatedAt,
      storeDetails,
      orderDeliveryETA: deliveryETAinDays,
    }) ?? {};
  const linkEvent = { category: ORDER_EVENTS.TRACKING_LINK, label, context: shippingDetails?.partner };

  useOnMount(() => {
    if (status === 'PENDING') Analytics.impressionEvent({ category: ORDER_EVENTS.TRACKING_CANCEL, label });
    if (status === 'IN_TRANSIT') Analytics.impressionEvent(linkEvent);
    fetchOrderETA(order);
  });

  const current = ORDER_JOURNEY.findIndex(({ key }) => key === status);
  const steps = ORDER_JOURNEY.map(({ key, activeState, completedState }, index) => {
    const isDone = index < current || status === 'DELIVERED';
    const isCurrent = index === current;
    const mark = isDone ? 'DELIVERED' : isCurrent ? status : 'DORMANT';
    return (
      <View key={key} style={styles.step}>
        <View style={styles.marks}>
          <TrackingIndicator
            trackStatus={mark}
            innerBoxStyle={mark === 'DORMANT' ? styles.ahead : undefined}
          />
          {index < ORDER_JOURNEY.length - 1 && (
            <View
              style={[
                styles.connector,
                { backgroundColor: value[index < current ? 'color-positive-400' : 'color-basic-15'] },
              ]}
            />
          )}
        </View>
        <View style={styles.texts}>
          <Text category="b1" weight={isCurrent ? 'bold' : 'regular'}>
            {index < current ? completedState : activeState}
          </Text>
          {isCurrent && !!header?.subTitle && (
            <Text category="b2" color="medium">
              {header.subTitle}
            </Text>
          )}
          {isCurrent && body && (
            <>
              {!!header?.subTitle && body.description !== '' && (
                <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />
              )}
              {body.description !== '' && (
                <Text category="b2" color="medium">
                  {body.description}
                </Text>
              )}
              <TrackingLinks {...body} onPressLink={() => Analytics.clickEvent(linkEvent)} />
            </>
          )}
          {isCurrent && status === 'PENDING' && ctaType === 'Cancel' && (
            <Text
              category="b2"
              weight="bold"
              color="color-primary-400"
              accessibilityRole="button"
              onPress={onCancel}
            >
              {CANCEL_ORDER.CTA_TITLE}
            </Text>
          )}
        </View>
      </View>
    );
  });

  return (
    <>
      <View>{steps}</View>
      <Divider />
      <View style={styles.foot}>
        <Text category="b3" color="medium">
          {`Last update: ${convertToReadableDateAndTime(statusUpdatedAt)}`}
        </Text>
        {isOpen && !isDesktopWeb && (
          <Text category="b3" color="medium">
            You can{' '}
            <Text
              category="b3"
              accessibilityRole="link"
              onPress={() => navigation.navigate('ChatConversation', { storeId: storeDetails.id })}
              style={styles.link}
            >
              chat with the seller
            </Text>{' '}
            for any queries
          </Text>
        )}
        {!isOpen && (
          <Text category="b3" color="color-critical-400">
            {STORE_DELETED_TEXT}
          </Text>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 12 },
  marks: { alignItems: 'center' },
  ahead: { width: 20, height: 20 },
  connector: { flex: 1, width: 2 },
  texts: { flex: 1, gap: 4, paddingBottom: 20 },
  line: { marginTop: 0 },
  foot: { gap: 4 },
  link: { textDecorationLine: 'underline' },
});
