import { WEBVIEW_PATH } from './constants';
import { openWebView } from './host/hostBridge';

const queryOf = (values: Record<string, unknown>) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value ?? ''))}`)
    .join('&');

/** Opens the host's help page for a restaurant, otherwise for an order. */
export function openHelpWebview(
  webHostUrl?: string | null,
  restaurantId?: string | null,
  orderId?: string | null,
  showLastOrder = false,
  source?: string,
) {
  if (!webHostUrl) return;
  const page = webHostUrl + WEBVIEW_PATH;
  openWebView(
    restaurantId
      ? `${page}?${queryOf({ action: 'help', restaurantId, showLastOrder })}`
      : `${page}/?${queryOf({ showLastOrder: false, orderId, source })}`,
  );
}
