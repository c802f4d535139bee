import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { PaymentProgress } from '../data/PaymentProgress';

/** Leads a cart to the payment page, which a payment left unfinished would send straight back. */
export function useOpenPayment() {
  const { navigate } = useScreenSteps();
  return async (cartId?: string) => {
    await PaymentProgress.clear();
    navigate('Payment', { screen: 'PaymentHome', params: { cartId } });
  };
}
