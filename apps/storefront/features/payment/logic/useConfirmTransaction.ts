import { useIsShown } from '@platform/useIsShown';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { Order } from '@storefront/features/orders/data/Order';
import { confirmOrderApi } from '@storefront/features/orders/data/orders';
import type { PaymentProceedRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Logger } from '@storefront/shell/Logger';
import { confirmPaymentTransactionApi } from '../data/paymentCalls';
import { PAYMENT_EVENTS } from '../events';
import { useNavigateToOrderWithReset } from '../useNavigateToOrderWithReset';
import { POLL_INTERVAL, pollTransaction, wait } from './pollTransaction';
import { paidTransactions } from './startedPayments';

type ConfirmationRequest = {
  transactionId: string;
  /** Milliseconds. */
  pollDuration?: number;
  /** The gateway's. */
  paymentId?: string;
  /** Told after each request whether the server answered it. */
  onContact?: (isReached: boolean) => void;
  /** Called just before the screen is left for the outcome. */
  onCompletion?: () => void;
};

const POLL_DURATION = 15_000;
const MOST_TRIES = 5;

/** The money is there, so an order that isn't confirmed would call a paid shopper's payment failed. */
async function confirmPaidOrder(confirm: () => Promise<Order>): Promise<Order | undefined> {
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
    const { transactionStatus, referenceId } = await pollTransaction(
      () => reach(confirmPaymentTransactionApi({ transactionId, paymentId })),
      pollDuration,
      isShown,
    );
    const order =
      transactionStatus === 'SUCCESS'
        ? await confirmPaidOrder(() => reach(confirmOrderApi(referenceId)))
        : undefined;
    if (!isShown()) return;

    onCompletion?.();
    if (order?.status !== 'PENDING') return openOrder(referenceId, transactionStatus === 'FAILED');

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
