import { platformOS } from '@platform/platformOS';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Surface } from '@storefront/design/layout/Surface';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { PaymentDowntimeNudge } from '@storefront/ui-kit/widgets/PaymentDowntimeNudge';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export type PaymentDowntime = {
  isPaymentDown?: boolean;
  /** The server's reason for the downtime. */
  paymentDowntimeMessage?: string;
};

type Props = PaymentDowntime & Pick<ViewProps, 'onLayout'> & { children: ReactNode };

const INSET = platformOS === 'android' ? SpacingValue['space-xx-large'] : SpacingValue['space-medium'];

/** The sheet with the next step from a phone's cart to the order. The owner places it at the bottom edge. */
export function CartSheet({ isPaymentDown = false, paymentDowntimeMessage, onLayout, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const floor = useScreenSize() === ScreenSize.Medium ? SpacingValue['space-x-large'] : INSET;

  return (
    <Surface elevation={16} onLayout={onLayout} style={styles.sheet}>
      <View style={styles.notice}>
        <PaymentDowntimeNudge
          showNudge={isPaymentDown}
          message={paymentDowntimeMessage}
          style={styles.noticeText}
        />
      </View>
      <View style={[styles.content, { paddingBottom: Math.max(bottom + 4, floor) }]}>{children}</View>
    </Surface>
  );
}

const RADIUS = 20;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  notice: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS, overflow: 'hidden' },
  noticeText: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  content: { paddingTop: SpacingValue['space-medium'], paddingHorizontal: SpacingValue['space-medium'] },
});
