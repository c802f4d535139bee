import { webPage } from '@platform/webPage';
import { DORIV_DOMAIN } from '@storefront/shell/constants/addresses';

/** There is no page at this address: the app's web view stops when the gateway leads there. */
export const APP_REDIRECT_URI = `https://${DORIV_DOMAIN}/redirect`;

/** The gateway replaces the parts in braces. */
const FILLED_BY_GATEWAY = '?order_id={order_id}&order_token={order_token}';

/** Where the gateway sends the shopper after a bank's page. */
export function getPaymentRedirectUrl(): string {
  const address = webPage ? `${new URL(webPage.address).origin}/payment/proceed/verify` : APP_REDIRECT_URI;
  return address + FILLED_BY_GATEWAY;
}

/** Compares the place only, as the gateway's page carries the same address in its own query. */
export const isReturnAddress = (url: string) => url.replace(/\/?(?:[?#].*)?$/s, '') === APP_REDIRECT_URI;

/** A value from the gateway; undefined when it has left the placeholder. */
export const filledIn = (value?: string | null) => (value && !/^\{.*\}$/.test(value) ? value : undefined);
