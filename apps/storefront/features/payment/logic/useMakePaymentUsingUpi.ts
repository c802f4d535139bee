import { useIsShown } from '@platform/useIsShown';
import { webPage } from '@platform/webPage';
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { PaymentRoutes } from '@storefront/navigation/routes';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useIsMobileWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useEffect, useRef } from 'react';
import { APP_REDIRECTION_TOAST } from '../copies';
import { usePaymentDispatch, usePaymentRun } from '../data/PaymentContext';
import { wait } from './pollTransaction';
import { type MakePaymentResult, usePaymentAttempt } from './useMakePayment';
import { useOpenUpiApp } from './useOpenUpiApp';
import { usePaymentErrorHandler } from './usePaymentErrorHandler';

const TOAST_MS = 1000;
/** How long a web page waits for the called app, in ms. */
const OPENING_MS = 8000;

export function useMakePaymentUsingUpi() {
  const navigation = useNavigation<NativeStackNavigationProp<PaymentRoutes>>();
  const [paymentInProgress, attempt] = usePaymentAttempt();
  const openUpiApp = useOpenUpiApp();
  const handleError = usePaymentErrorHandler();
  const [showToast] = useToast();
  const isMobileWeb = useIsMobileWeb();
  const dispatch = usePaymentDispatch();
  const run = usePaymentRun();
  const isShown = useIsShown();
  /** A web page can't tell whether the app has opened, so the next press repeats the same payment. */
  const lastResult = useRef<MakePaymentResult>(undefined);
  const stopWatching = useRef(() => {});
  useEffect(() => () => stopWatching.current(), []);

  const showTimer = ({ transactionId: txnId, orderId, paymentId }: MakePaymentResult, upiMode: string) =>
    navigation.push('PaymentProceed', {
      screen: 'PaymentTimer',
      params: { method: 'UPI', txnId, orderId, paymentId, upiMode },
    });

  /** A web page only knows that it is hidden, which is taken as a sign that the app has opened. */
  async function openFromPage(result: MakePaymentResult, upiMode: string, packageName?: string) {
    stopWatching.current();
    dispatch({ type: 'UPDATE_PAYMENT_PROGRESS', payload: true });
    showToast(APP_REDIRECTION_TOAST);
    const stop =
      webPage?.onHidden(() => {
        stop();
        showTimer(result, upiMode);
      }) ?? (() => {});
    stopWatching.current = stop;
    await wait(TOAST_MS);
    await openUpiApp(result, upiMode, packageName);
    dispatch({ type: 'UPDATE_PAYMENT_PROGRESS', payload: false });
    await wait(OPENING_MS);
    stop();
  }

  async function pay(
    upiMode = 'CUSTOM',
    upiVpa?: string,
    savePaymentDetails?: boolean,
    packageName?: string,
  ) {
    if (run.read().paymentInProgress) return;
    const isAppOnWeb = isMobileWeb && upiMode !== 'CUSTOM';
    try {
      const isReused = isAppOnWeb && lastResult.current?.paymentId;
      const result = isReused
        ? lastResult.current
        : await attempt({
            savePaymentDetails,
            paymentDetails: { paymentMethod: 'UPI', upiMode, upiVpa },
          });
      if (!result || !isShown()) return;
      lastResult.current = result;
      if (isAppOnWeb) return await openFromPage(result, upiMode, packageName);
      showTimer(result, upiMode);
      await openUpiApp(result, upiMode, packageName);
    } catch (error) {
      handleError(error);
    }
  }
  return [paymentInProgress, pay] as const;
}
