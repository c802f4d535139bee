import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import type { Order } from '../data/Order';
import { rowOf } from '../data/widgetOrderTexts';
import { getOrderCancelledByText, getReturnOrderStatusesTextMap } from '../logic/orderListTexts';
import { ReturnOrderCloseDetails, ReturnOrderRejectDetails } from './returnRequest';

type Props = { order: Order };

const ENDED = ['CLOSED', 'REFUNDED', 'EXCHANGED', 'OTHER', 'REJECTED'];

/** The last line of a finished order: who cancelled it, that it arrived, or what became of its return. */
export function OrderStatus({ order }: Props) {
  const cancelledBy = getOrderCancelledByText(order.status);
  if (!cancelledBy && order.status !== 'DELIVERED') return null;

  const request = order.returnDetails?.order;
  const { status = '', statusUpdatedAt, resolutionDetails } = request ?? {};
  const returnText =
    status &&
    (rowOf(getReturnOrderStatusesTextMap(order), status) || resolutionDetails?.reason || 'Order Returned');

  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Marker returnStatus={status} isCancelled={Boolean(cancelledBy)} isReturned={Boolean(request)} />
        <Text category="b2" weight="medium" color="color-basic-60" style={styles.text}>
          {returnText || cancelledBy || 'Order Delivered'}
        </Text>
      </View>
      {status === 'REJECTED' && (
        <ReturnOrderRejectDetails
          reason={resolutionDetails?.reason}
          additionalDetails={resolutionDetails?.details}
          rejectedAt={statusUpdatedAt}
          showHeaderText={false}
        />
      )}
      {status === 'CLOSED' && (
        <ReturnOrderCloseDetails
          subStatus={status}
          closedAtEpoch={statusUpdatedAt}
          resolutionDetails={resolutionDetails}
          showHeaderText={false}
        />
      )}
    </View>
  );
}

type MarkerProps = { returnStatus: string; isCancelled: boolean; isReturned: boolean };

function Marker({ returnStatus, isCancelled, isReturned }: MarkerProps) {
  const { value } = useTheme();
  if (ENDED.includes(returnStatus)) {
    const isRejected = returnStatus === 'REJECTED';
    return (
      <SvgIcon
        icon={isRejected ? 'CrossFilled' : 'TickFilled'}
        width={16}
        height={16}
        color={isRejected ? 'color-basic-45' : 'color-positive-400'}
      />
    );
  }
  const round = isReturned ? 'color-critical-100' : 'color-positive-400';
  return (
    <View
      style={[
        styles.bullet,
        isCancelled
          ? { borderRadius: 1, backgroundColor: value['color-basic-45'] }
          : { borderRadius: 4, backgroundColor: value[round] },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  bullet: { width: 8, height: 8 },
});
