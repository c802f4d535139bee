import { useReactiveVar } from '@apollo/client/react';
import { ChervonRight, GreenTick } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { lastPaymentsDataVariable, type RecentPayment } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { publishRecentPayment } from '@fervola/graphql/recentPayment';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { openWebView } from '@fervola/shell/host/hostBridge';
import { navigateToScreen } from '@fervola/shell/navigation';
import { isAndroid } from '@fervola/shell/platformFlags';
import { useEffect, useMemo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  sourceScreen?: string;
  /** How old a payment may be, in milliseconds; 0 sets no limit. */
  durationForShortcut?: number | null;
};

/** Leads back to the bill that was paid last. */
export function PaymentSuccessShortcut({ sourceScreen, durationForShortcut }: Props) {
  const payment = useReactiveVar(lastPaymentsDataVariable);

  useEffect(() => {
    if (!durationForShortcut) return;
    let isShown = true;
    publishRecentPayment(durationForShortcut, () => isShown);
    return () => {
      isShown = false;
    };
  }, [durationForShortcut]);

  // The payment that the host handed over at the start may be old, too.
  const isOld = !!durationForShortcut && !!payment && Date.now() - payment.timestamp > durationForShortcut;
  if (!payment?.orderId || isOld) return null;
  return <Shortcut payment={payment} sourceScreen={sourceScreen} />;
}

function Shortcut({ payment, sourceScreen }: { payment: RecentPayment; sourceScreen?: string }) {
  const { restaurantName: rn, locality: l, orderId, webViewUrl } = payment;
  const place = useMemo(() => ({ rn, l }), [rn, l]);
  const { bottom } = useSafeAreaInsets();
  const text = useUpdatedLocalization('HOME.PaymentSuccessShortcut.bill_cleared_for', place);

  function open() {
    if (!sourceScreen) return;
    logClickEvent(EVENTS.PAYMENT_SUCCESS_SHORTCUT_CLICK, { screen: sourceScreen });
    if (webViewUrl) openWebView(webViewUrl);
    else navigateToScreen(AppRoutes.PaymentScreens.PaymentSuccess, { orderId, source: 'paymentShortcut' });
  }

  return (
    <Pressable
      testID="paymentSuccessShortcutButton"
      accessibilityRole="button"
      onPress={open}
      // Stands above the host's own bottom bar.
      style={[styles.banner, { bottom: bottom + (isAndroid ? 56 : 0) }]}
    >
      <GreenTick small />
      <Text testID="paymentBannerText" variant="body_B1_Med" style={styles.text}>
        {text}
      </Text>
      <ChervonRight
        width={12}
        height={12}
        fillColor={COLORS.light.text_High_Emphasis}
        style={styles.chevron}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: COLORS.custom.light_comms_green,
  },
  text: { flex: 1, paddingHorizontal: 8, fontSize: 15 },
  chevron: { marginLeft: 5 },
});
