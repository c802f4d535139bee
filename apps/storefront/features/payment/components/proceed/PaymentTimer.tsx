import { useErrorHandler } from '@platform/useErrorHandler';
import { useOnMount } from '@platform/useOnMount';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Text } from '@storefront/design/text/Text';
import type { PaymentProceedRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Logger } from '@storefront/shell/Logger';
import { ConfirmDialog } from '@storefront/ui-kit/widgets/ConfirmDialog';
import { OverlayLoader } from '@storefront/ui-kit/widgets/OverlayLoader';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VERIFYING } from '../../copies';
import { confirmPaymentTransactionApi } from '../../data/paymentCalls';
import { PAYMENT_EVENTS } from '../../events';
import { getPaymentProceedTitle } from '../../logic/paymentTexts';
import { wait } from '../../logic/pollTransaction';
import { startedPayment } from '../../logic/startedPayments';
import { useConfirmTransaction } from '../../logic/useConfirmTransaction';
import { useLeavePayment } from '../../logic/useLeavePayment';
import { useNavigateToOrderWithReset } from '../../useNavigateToOrderWithReset';
import { Countdown } from '../countdown/Countdown';
import { PaymentMainContainer } from '../PaymentMainContainer';

type Props = NativeStackScreenProps<PaymentProceedRoutes, 'PaymentTimer'>;

/** Seconds. */
export const MAX_UPI_PAYMENT_TIME = 300;
/** Milliseconds. */
const LONGEST_CANCELLING = 4000;

/** Waits while the shopper approves the payment in a UPI app. */
export function PaymentTimer(props: Props) {
  const { txnId, orderId } = props.route.params ?? {};
  const leave = useLeavePayment();
  const [isStarted, setIsStarted] = useState(false);

  // Only for a payment that this phone has started: a link could open the countdown for somebody else's
  // payment request.
  const check = useEffectEvent(async () => {
    if (txnId && (await startedPayment.load())?.transactionId === txnId) setIsStarted(true);
    else leave(orderId);
  });
  useEffect(() => void check(), []);

  return txnId && isStarted ? <RunningTimer {...props} transactionId={txnId} /> : null;
}

function RunningTimer({ navigation, route, transactionId }: Props & { transactionId: string }) {
  const { method = 'UPI', orderId = '', paymentId, upiMode } = route.params ?? {};
  const confirmTransaction = useConfirmTransaction();
  const openOrder = useNavigateToOrderWithReset();
  const fail = useErrorHandler();
  /** The payment is settled or cancelled, so the shopper may leave. */
  const isCompleted = useRef(false);
  const [isReached, setIsReached] = useState(true);
  const [isAsking, setIsAsking] = useState(false);
  const [isCancelling, setIsCancelling] = useState(false);
  const cancelEvent = { category: PAYMENT_EVENTS.CANCEL, label: orderId, context: transactionId };

  useOnMount(() => {
    Analytics.impressionEvent(cancelEvent);
    Analytics.impressionEvent({
      category: PAYMENT_EVENTS.UPI_APP_OPENED,
      label: upiMode,
      context: { txnId: transactionId, orderId },
    });
    navigation.getParent()?.setOptions({ title: getPaymentProceedTitle(method) });
    confirmTransaction({
      transactionId,
      paymentId,
      pollDuration: 1000 * MAX_UPI_PAYMENT_TIME,
      onContact: setIsReached,
      onCompletion() {
        isCompleted.current = true;
      },
    }).catch(fail);
  });

  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (isCompleted.current) return;
        event.preventDefault();
        setIsAsking(true);
      }),
    [navigation],
  );

  const pressCancel = () => {
    Analytics.clickEvent(cancelEvent);
    if (isCompleted.current) openOrder(orderId, true);
    else setIsAsking(true);
  };

  /** Asks for the outcome first, as the shopper may have paid a moment ago. */
  async function cancel() {
    setIsAsking(false);
    setIsCancelling(true);
    const state = await Promise.race([
      confirmPaymentTransactionApi({ transactionId, paymentId }).catch(Logger.recordError),
      wait(LONGEST_CANCELLING),
    ]);
    setIsCancelling(false);
    if (isCompleted.current || state?.transactionStatus === 'SUCCESS') return;
    isCompleted.current = true;
    // Without an answer the payment may have succeeded, so it isn't called failed.
    openOrder(orderId, Boolean(state));
  }

  return (
    <PaymentMainContainer backgroundColor="color-background-primary">
      <View style={styles.column}>
        <Countdown duration={MAX_UPI_PAYMENT_TIME} />
        <Text category="h5" weight="bold" color="highest" role="heading" style={styles.heading}>
          Open your UPI app to approve the payment request before the timer runs out
        </Text>
        {/* Tells a shopper who has already paid why the time still runs. */}
        <View collapsable={false} aria-live="polite">
          {!isReached && (
            <Text category="b2" color="medium" style={[styles.text, styles.news]}>
              {`${VERIFYING.HOLD_ON}\n${VERIFYING.STATUS}`}
            </Text>
          )}
        </View>
        <View style={styles.rest}>
          <Text category="b2" color="medium" style={styles.text}>
            <Text category="b2" weight="bold">
              {'Note: '}
            </Text>
            Do not hit back button or close this screen until the transaction is complete
          </Text>
          <Text category="btn2" color="critical" role="button" onPress={pressCancel} style={styles.cancel}>
            Cancel payment
          </Text>
        </View>
      </View>
      <ConfirmDialog
        open={isAsking}
        title="Are you sure you want to cancel this payment?"
        onClose={() => setIsAsking(false)}
        onPressCancel={() => setIsAsking(false)}
        onPressContinue={cancel}
      />
      <OverlayLoader visible={isCancelling} />
    </PaymentMainContainer>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    width: '100%',
    maxWidth: 300,
    alignSelf: 'center',
    alignItems: 'center',
    paddingTop: 32,
  },
  heading: { marginTop: 32, textAlign: 'center' },
  news: { marginTop: 16 },
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 32 },
  text: { textAlign: 'center' },
  cancel: { marginTop: 48, padding: 8 },
});
