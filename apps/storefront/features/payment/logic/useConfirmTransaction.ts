import { useIsShown } from '@platform/useIsShown';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { paidOrders } from '@storefront/features/orders/data/isAwaitingPayment';
import { ConfirmOrder } from '@storefront/features/orders/data/orders';
import type { PaymentProceedRoutes } from '@storefront/navigation/routes';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { sendChange } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { OUTCOME_TOAST } from '../copies';
import { usePaymentRun } from '../data/PaymentContext';
import { confirmPaymentTransactionApi, type TransactionState } from '../data/paymentCalls';
import { PAYMENT_EVENTS } from '../events';
import { useNavigateToOrderWithReset } from '../useNavigateToOrderWithReset';
import { POLL_INTERVAL, pollTransaction, wait } from './pollTransaction';
import { paidTransactions, startedPayment } from './startedPayments';
import { useLeavePayment } from './useLeavePayment';

type ConfirmationRequest = {
  transactionId: string;
  /** Milliseconds. */
  pollDuration?: number;
  /** The gateway's id. */
  paymentId?: string;
  /** Called after each request with whether the server answered. */
  onContact?: (isReached: boolean) => void;
  /** Called just before the screen is replaced by the outcome. */
  onCompletion?: () => void;
};

const POLL_DURATION = 15_000;
const MOST_TRIES = 5;

/**
 * Tries several times: the money has arrived, and without the confirmation the order would show a failed
 * payment.
 */
async function confirmPaidOrder<Confirmed>(confirm: () => Promise<Confirmed>) {
  for (let tries = 1; tries <= MOST_TRIES; tries += 1) {
    if (tries > 1) await wait(POLL_INTERVAL);
    try {
      return await confirm();
    } catch (failure) {
      Logger.recordError(failure);
    }
  }
}

/** Waits for the outcome of a payment and shows it, unless its screen is left before. */
export function useConfirmTransaction() {
  const navigation = useNavigation<NativeStackNavigationProp<PaymentProceedRoutes>>();
  const openOrder = useNavigateToOrderWithReset();
  const leave = useLeavePayment();
  const { isHere } = useScreenSteps();
  const [showToast] = useToast();
  const run = usePaymentRun();
  const isShown = useIsShown();

  return async (request: ConfirmationRequest) => {
    const { transactionId, pollDuration = POLL_DURATION, paymentId, onContact, onCompletion } = request;
    async function reach<Answer>(asked: Promise<Answer>) {
      try {
        const answer = await asked;
        onContact?.(true);
        return answer;
      } catch (failure) {
        onContact?.(false);
        throw failure;
      }
    }
    const ask = () => reach(confirmPaymentTransactionApi({ transactionId, paymentId }));
    const { transactionStatus, referenceId } = await pollTransaction(ask, pollDuration, isShown).catch(
      (failure): TransactionState => {
        const { order } = run.read();
        if (!order) throw failure;
        // Without any answer the payment counts as pending, and the order's page goes on asking.
        return { transactionStatus: 'PENDING', referenceId: order.id };
      },
    );
    const isPaid = transactionStatus === 'SUCCESS';
    const hasFailed = transactionStatus === 'FAILED';
    const started = await startedPayment.load();
    if (started?.transactionId === transactionId && !started.isOurs) {
      if (!isShown()) return;
      // Another session can't open the order, but may know the payment's outcome.
      onCompletion?.();
      showToast(isPaid ? OUTCOME_TOAST.PLACED : hasFailed ? OUTCOME_TOAST.FAILED : OUTCOME_TOAST.PENDING);
      return leave();
    }
    if (isPaid) paidOrders.add(referenceId);
    const order = isPaid
      ? await confirmPaidOrder(() => reach(sendChange(ConfirmOrder(referenceId))))
      : undefined;
    if (!isShown()) return;

    onCompletion?.();
    if (order?.status !== 'PENDING') {
      const isSeen = openOrder(referenceId, hasFailed);
      if (!isSeen) showToast(hasFailed ? OUTCOME_TOAST.FAILED : OUTCOME_TOAST.PENDING);
      return;
    }
    if (!isHere()) showToast(OUTCOME_TOAST.PLACED);

    const { id: orderId, storeDetails, orderType = 'PHYSICAL' } = order;
    const storeName = storeDetails.name;
    paidTransactions.add(transactionId);
    Analytics.impressionEvent({
      category: PAYMENT_EVENTS.PAID,
      context: { orderId, storeName, transactionId },
    });
    const params = { orderId, storeName, orderType, transactionId };
    navigation.reset({ index: 0, routes: [{ name: 'PaymentSuccess', params }] });
  };
}
