import { usePaymentSelector } from './PaymentContext';

/** The order that is being paid; null before the cart has been ordered, and outside of a payment. */
export const usePaymentOrder = () => usePaymentSelector(({ order }) => order);
