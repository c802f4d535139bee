import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  /** An order's status, or "DORMANT" for a later step. */
  trackStatus: string;
  outerBoxStyle?: StyleProp<ViewStyle>;
  innerBoxStyle?: StyleProp<ViewStyle>;
  /** The order's own page shows a failure in colour. */
  screen?: 'Details';
};

const RETURNED = ['CANCELLED_RTO', 'CANCELLED_RTO_DELIVERED', 'CANCELLED_DISPATCH'];
const CANCELLED = ['CANCELLED_AUTO', 'CANCELLED_CC', 'CANCELLED_SELLER', 'CANCELLED_USER'];

export function getSvgIcon(status: string): IconName {
  if (RETURNED.includes(status)) return 'Rotate';
  return CANCELLED.includes(status) ? 'SadSmiley' : 'InfoFilled';
}

/** The round mark of a step. */
export function TrackingIndicator({ trackStatus, outerBoxStyle, innerBoxStyle, screen }: Props) {
  const { value } = useTheme();
  const isDone = trackStatus === 'DELIVERED';
  const isAhead = trackStatus === 'DORMANT';
  const hasFailed = trackStatus.includes('FAILED');
  const hasEnded = !isDone && /CANCELLED|FAILED|RTO/.test(trackStatus);

  const tint = hasFailed && screen === 'Details' ? 'color-critical-50' : 'color-basic-0';
  const ground = isDone || isAhead || hasEnded ? tint : 'color-primary-50';
  return (
    <View style={[styles.circle, { backgroundColor: value[ground] }, outerBoxStyle]}>
      {isDone || hasEnded ? (
        <SvgIcon
          icon={isDone ? 'TickFilled' : getSvgIcon(trackStatus)}
          width={20}
          height={20}
          color={isDone ? 'color-positive-400' : 'color-critical-300'}
        />
      ) : (
        <View
          style={[
            styles.dot,
            { backgroundColor: value[isAhead ? 'color-basic-15' : 'color-primary-400'] },
            innerBoxStyle,
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: 22, height: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 16, height: 16, borderRadius: 10 },
});
