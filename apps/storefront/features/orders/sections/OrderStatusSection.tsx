import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TrackingIndicator } from '../components/TrackingIndicator';
import { TrackingLinks } from '../components/TrackingLinks';
import type { OrderStatus } from '../data/Order';
import type { OrderTrackingInfo } from '../logic/orderTrackingTexts';

type Props = Partial<Pick<OrderTrackingInfo, 'header' | 'body'>> & {
  status: OrderStatus;
  /** Stands at the end of the title's row. */
  cta?: ReactNode;
};

const RETURNED = ['CANCELLED_RTO', 'CANCELLED_RTO_DELIVERED', 'CANCELLED_DISPATCH'];
const isRTOdOrder = (status: string) => RETURNED.includes(status);

/** The state of an order. */
export function OrderStatusSection({ header, body, status, cta }: Props) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const category = isLarge ? 's3' : 'b2';

  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <TrackingIndicator trackStatus={status} screen="Details" />
        <View style={styles.title}>
          <Text category={isLarge ? 'h4' : 'b1'} weight="bold" numberOfLines={1}>
            {header?.title}
          </Text>
          {!!header?.subTitle && (
            <Text category={category} color="color-basic-60">
              {header.subTitle}
            </Text>
          )}
        </View>
        {cta}
      </View>
      {body && header?.subTitle ? (
        <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />
      ) : (
        isRTOdOrder(status) && <Divider />
      )}
      {body && (
        <View style={styles.body}>
          {body.description !== '' && (
            <Text category={category} color="color-basic-60">
              {body.description}
            </Text>
          )}
          <TrackingLinks {...body} category={category} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, gap: 2 },
  line: { marginTop: 0 },
  body: { gap: 4 },
});
