import { isAndroid } from '../platformFlags';

/** The values that the host's payment web view takes for a bill. */
export function getPaymentWebviewHeaders(showSuccessScreen: boolean, cartKey?: string | null) {
  return {
    cartAddressId: '',
    marketplaceId: '1',
    marketplaceCategory: 'dining',
    marketplaceBusinessLine: 'fervola',
    cartkey: cartKey ?? '',
    'x-web-checkout-flow': 'payment',
    showSuccessScreen: isAndroid ? showSuccessScreen : String(showSuccessScreen),
  };
}
