import { Text } from '@storefront/design/text/Text';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { StyleSheet, View } from 'react-native';
import { StatusProgress } from '../components/StatusProgress';
import { TrackingLinks } from '../components/TrackingLinks';
import type { OrderStatus } from '../data/Order';
import { getStatusProgress } from '../logic/orderListTexts';
import type { OrderTrackingInfo } from '../logic/orderTrackingTexts';

type Props = Partial<Pick<OrderTrackingInfo, 'header' | 'body'>> & { status: OrderStatus };

/** The state of a guest's order. */
export function OrderStatusDescription({ status, header, body }: Props) {
  const isLarge = useIsDesktop();
  return (
    <View>
      <View style={styles.head}>
        <Text category="h4" weight="medium" color="color-basic-75">
          {header?.title}
        </Text>
        {!!header?.subTitle && (
          <Text category="b2" color="color-secondary-400">
            {header.subTitle}
          </Text>
        )}
      </View>
      {status === 'DELIVERED' ? (
        <View style={styles.gap} />
      ) : (
        <StatusProgress
          {...(getStatusProgress(status) ?? { fillWidth: 0, type: 'success' })}
          style={styles.bar}
        />
      )}
      {body && (
        <View style={styles.body}>
          <Text category="b2" weight="medium" color="color-basic-60">
            {body.description}
          </Text>
          <TrackingLinks {...body} category={isLarge ? 's3' : 'b2'} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 8 },
  gap: { height: 16 },
  bar: { marginVertical: 16 },
  body: { gap: 4 },
});
