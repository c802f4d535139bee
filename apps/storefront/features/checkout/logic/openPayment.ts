import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { PaymentProgress } from '../data/PaymentProgress';

/** Leads a cart to the payment page, which a payment left unfinished would send straight back. */
export async function openPayment(navigation: StorefrontNavigation, cartId?: string) {
  await PaymentProgress.clear();
  navigation.navigate('Payment', { screen: 'PaymentHome', params: { cartId } });
}
