import { useErrorHandler } from '@platform/useErrorHandler';
import { useIsShown } from '@platform/useIsShown';
import { usePaymentDispatch } from '../data/PaymentContext';
import { fetchPaymentMethodsApi } from '../data/paymentCalls';
import { usePaymentStoreId } from '../data/usePaymentStore';

type Drop = {
  addressId?: string | number;
  orderId?: string;
  location?: { lat?: string | number; lng?: string | number } | null;
};

/** Loads the amount to pay and the payment methods. */
export function useFetchPaymentMethods() {
  const storeId = usePaymentStoreId();
  const dispatch = usePaymentDispatch();
  const isShown = useIsShown();
  const fail = useErrorHandler();

  return async ({ addressId, orderId, location }: Drop) => {
    if (!storeId) return;
    try {
      const { lat, lng } = location ?? {};
      const answer = await fetchPaymentMethodsApi({ storeId, addressId, orderId, lat, lng });
      if (!isShown()) return;
      dispatch({ type: 'UPDATE_PAYMENT_AMOUNT', payload: answer.paymentAmount });
      dispatch({ type: 'UPDATE_PAYMENT_METHODS', payload: answer.paymentMethods });
      dispatch({ type: 'UPDATE_PAYMENT_SERVICE_STATUS', payload: answer.payments });
    } catch (failure) {
      if (isShown()) fail(failure);
    }
  };
}
