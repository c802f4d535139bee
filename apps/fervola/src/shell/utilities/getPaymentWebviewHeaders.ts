import { isAndroid } from '../platformFlags';

/** What the host's payment web view wants to know when a bill is paid there. */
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
