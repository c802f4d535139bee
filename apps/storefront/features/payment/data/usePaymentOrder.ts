import { usePaymentSelector } from './PaymentContext';

/** The order that is being paid; null while the cart hasn't become one, and outside of a payment. */
export const usePaymentOrder = () => usePaymentSelector(({ order }) => order);
