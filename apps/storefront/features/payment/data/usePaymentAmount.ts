import { getPaymentAmount } from '../logic/paymentTexts';
import { usePaymentSelector } from './PaymentContext';

/** The amount to pay as it is shown; empty until it has come. */
export const usePaymentAmount = () =>
  usePaymentSelector(({ paymentAmount }) => getPaymentAmount(paymentAmount));
