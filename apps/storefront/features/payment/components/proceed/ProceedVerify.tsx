import { useErrorHandler } from '@platform/useErrorHandler';
import { useHardwareBack } from '@platform/useHardwareBack';
import { useOnMount } from '@platform/useOnMount';
import { webPage } from '@platform/webPage';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Text } from '@storefront/design/text/Text';
import { PaymentProgress } from '@storefront/features/checkout/data/PaymentProgress';
import type { PaymentProceedRoutes } from '@storefront/navigation/routes';
import { Logger } from '@storefront/shell/Logger';
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VERIFYING } from '../../copies';
import { usePaymentOrder } from '../../data/usePaymentOrder';
import { filledIn } from '../../logic/paymentRedirect';
import { bankPages } from '../../logic/startedPayments';
import { useConfirmTransaction } from '../../logic/useConfirmTransaction';
import { useLeavePayment } from '../../logic/useLeavePayment';
import { PaymentWebRedirection } from './PaymentWebRedirection';

type Props = NativeStackScreenProps<PaymentProceedRoutes, 'PaymentVerify'>;

/** Shows the bank's page, then waits for the payment's outcome. */
export function ProceedVerify({ navigation, route }: Props) {
  // Read once, as later params, such as a link's, belong to another payment.
  const [{ webUrl, brnzOrderId, brnzTransactionId, order_id }] = useState(route.params ?? {});
  // Only pages that the gateway named: a link could open any other, which would then ask for a card.
  const page = !webPage && webUrl && bankPages.has(webUrl) ? webUrl : undefined;
  const orderId = webPage ? undefined : brnzOrderId;
  // The gateway's "order" is our transaction.
  const transactionId = filledIn(order_id) ?? brnzTransactionId;

  const confirmTransaction = useConfirmTransaction();
  const leave = useLeavePayment();
  const fail = useErrorHandler();
  const order = usePaymentOrder();

  useOnMount(() => {
    // The shopper is back from the bank.
    PaymentProgress.clear().catch(Logger.recordError);
    if (page) return;
    if (!transactionId) return leave(orderId);
    confirmTransaction({ transactionId }).catch(fail);
  });

  const endPage: ComponentProps<typeof PaymentWebRedirection>['callback'] = (_kind, query) => {
    const order_id = filledIn(query?.order_id);
    const order_token = filledIn(query?.order_token);
    const returned = order_id && order_token ? { order_id, order_token } : {};
    if (transactionId || order_id) {
      navigation.replace('PaymentVerify', { ...returned, brnzTransactionId: transactionId });
    } else leave(orderId);
  };
  // The first press leaves the bank's page, after which the outcome is still awaited; the next one opens the
  // order, which shows it.
  useHardwareBack(() => (page ? endPage('back') : leave(order?.id)));

  if (page) return <PaymentWebRedirection url={page} callback={endPage} />;
  return (
    <View style={styles.screen}>
      <ActivityIndicator size="large" color="color-primary" />
      {transactionId && (
        <View collapsable={false} aria-live="polite" style={styles.texts}>
          <Text category="h4" weight="bold" style={styles.text}>
            {VERIFYING.HOLD_ON}
          </Text>
          <Text category="b2" color="medium" style={styles.text}>
            {VERIFYING.STATUS}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { maxWidth: 140, marginTop: 48 },
  text: { textAlign: 'center' },
});
