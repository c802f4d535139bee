import { getPaymentAmount } from '../logic/paymentTexts';
import { usePaymentSelector } from './PaymentContext';

/** The amount to pay as text; empty until it has loaded. */
export const usePaymentAmount = () =>
  usePaymentSelector(({ paymentAmount }) => getPaymentAmount(paymentAmount));
