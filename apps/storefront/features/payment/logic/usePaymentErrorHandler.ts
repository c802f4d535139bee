import { useIsShown } from '@platform/useIsShown';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { canBePaid } from '@storefront/features/orders/data/isAwaitingPayment';
import type { PaymentRoutes } from '@storefront/navigation/routes';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { OUTCOME_TOAST } from '../copies';
import { useNavigateToOrderWithReset } from '../useNavigateToOrderWithReset';
import { PaymentError } from './PaymentError';

/** Shows the result of a payment that couldn't be started. */
export function usePaymentErrorHandler() {
  const navigation = useNavigation<NativeStackNavigationProp<PaymentRoutes>>();
  const openOrder = useNavigateToOrderWithReset();
  const [showToast] = useToast();
  const isShown = useIsShown();

  return (error: unknown) => {
    if (!isShown()) return;
    if (!(error instanceof PaymentError)) {
      return showToast(getErrorDescription(error) || 'Failed to make payment');
    }
    const { order, transactionInDoubt } = error;
    if (!transactionInDoubt) {
      // Another payment of the order is under way, or was just made.
      const isUnsettled = order.status === 'TRANSACTION_IN_PROGRESS';
      const hasFailed = canBePaid(order) && !isUnsettled;
      if (!openOrder(order.id, hasFailed) && hasFailed) showToast(OUTCOME_TOAST.FAILED);
      return;
    }
    navigation.push('PaymentProceed', {
      screen: 'PaymentVerify',
      params: { brnzTransactionId: transactionInDoubt },
    });
  };
}
