import { useIsShown } from '@platform/useIsShown';
import { webPage } from '@platform/webPage';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { PaymentProgress } from '@storefront/features/checkout/data/PaymentProgress';
import type { PaymentRoutes } from '@storefront/navigation/routes';
import { Logger } from '@storefront/shell/Logger';
import { usePaymentRun } from '../data/PaymentContext';
import type { CardDetails, PaymentRequest } from './getCashfreeOrderPayBody';
import { bankPages } from './startedPayments';
import { usePaymentAttempt } from './useMakePayment';
import { usePaymentErrorHandler } from './usePaymentErrorHandler';

/** Pays by a page of the bank. */
function usePaymentOnPage() {
  const navigation = useNavigation<NativeStackNavigationProp<PaymentRoutes>>();
  const [paymentInProgress, attempt] = usePaymentAttempt();
  const handleError = usePaymentErrorHandler();
  const run = usePaymentRun();
  const isShown = useIsShown();

  async function pay(request: PaymentRequest) {
    if (run.read().paymentInProgress) return;
    try {
      const result = await attempt(request);
      if (!result || !isShown()) return;
      const { redirectUrl: webUrl, orderId, transactionId } = result;
      if (webPage && webUrl) {
        await PaymentProgress.save().catch(Logger.recordError);
        return webPage.load(webUrl);
      }
      // Without a page the bank may have taken the payment at once: the next screen then asks the server.
      if (webUrl) bankPages.add(webUrl);
      navigation.push('PaymentProceed', {
        screen: 'PaymentVerify',
        params: { webUrl, brnzOrderId: orderId, brnzTransactionId: transactionId },
      });
    } catch (error) {
      handleError(error);
    }
  }
  return [paymentInProgress, pay] as const;
}

export function useMakePaymentUsingNetBanking() {
  const [paymentInProgress, payOnPage] = usePaymentOnPage();
  const pay = (bankName: string, bankCode: string) =>
    payOnPage({
      savePaymentDetails: true,
      paymentDetails: { paymentMethod: 'NETBANKING', bankName, bankCode },
    });
  return [paymentInProgress, pay] as const;
}

const BIN_LENGTH = 6;

export function useMakePaymentUsingCard() {
  const [paymentInProgress, payOnPage] = usePaymentOnPage();
  const pay = (cardDetails: CardDetails, savePaymentDetails = true) =>
    payOnPage({
      savePaymentDetails,
      cardDetails,
      paymentDetails: {
        paymentMethod: 'CARD',
        cardId: cardDetails.type === 'SAVED' ? cardDetails.cardId : '',
        cardBin: cardDetails.type === 'NEW' ? cardDetails.cardNumber.slice(0, BIN_LENGTH) : '',
      },
    });
  return [paymentInProgress, pay] as const;
}
