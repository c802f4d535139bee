import { webPage } from '@platform/webPage';
import { DORIV_DOMAIN } from '@storefront/shell/constants/addresses';

/** Nothing is there: the app's web view sees where the gateway leads and stops. */
export const APP_REDIRECT_URI = `https://${DORIV_DOMAIN}/redirect`;

/** The gateway fills in the braces. */
const FILLED_BY_GATEWAY = '?order_id={order_id}&order_token={order_token}';

/** Where the gateway sends the shopper after a bank's page. */
export function getPaymentRedirectUrl(): string {
  const address = webPage ? `${new URL(webPage.address).origin}/payment/proceed/verify` : APP_REDIRECT_URI;
  return address + FILLED_BY_GATEWAY;
}

/** The gateway's page carries the same address in its own query, so the place alone tells. */
export const isReturnAddress = (url: string) => url.replace(/\/?(?:[?#].*)?$/s, '') === APP_REDIRECT_URI;

/** What the gateway filled in; it may have left the braces. */
export const filledIn = (value?: string | null) => (value && !/^\{.*\}$/.test(value) ? value : undefined);
