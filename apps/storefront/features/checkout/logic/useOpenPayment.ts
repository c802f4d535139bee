import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { PaymentProgress } from '../data/PaymentProgress';

/**
 * Opens the payment page, after clearing an unfinished payment, which would lead straight back to the cart.
 */
export function useOpenPayment() {
  const { navigate } = useScreenSteps();
  return async (cartId?: string) => {
    await PaymentProgress.clear();
    navigate('Payment', { screen: 'PaymentHome', params: { cartId } });
  };
}
