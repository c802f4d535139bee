import { Analytics } from '@storefront/shell/analytics/Analytics';

export const PRODUCT_WIDGET_ARD = {
  WIDGET_IMAGE: 'product-collection-widget-image',
  WIDGET_PRODUCT_INFO: 'product-collection-widget-info',
  WIDGET_STORE_NAME: 'product-collection-widget-store',
  STACK_CARD: 'stack-card',
  WIDGET_CHAT_CTA: 'product-collection-widget-chat',
  WIDGET_SHARE_CTA: 'product-collection-widget-share',
  WIDGET_FOLLOW_CTA: 'product-collection-widget-follow',
  WIDGET_IMAGE_SCROLL: 'product-collection-widget-image-scroll',
};

/** The fields of a card's events. */
const FIELDS = ['cardType', 'widgetId', 'hpos', 'vpos', 'storeId'] as const;

export type CardAnalytics = {
  label?: string;
  context: { readonly [Field in (typeof FIELDS)[number]]?: string | number };
} | null;

/** Logs an event of a product's card. */
export function fireARDEvent(
  event: keyof typeof PRODUCT_WIDGET_ARD,
  kind: 'IMPRESSION' | 'CLICK',
  analyticsData: CardAnalytics,
) {
  const record = { category: [PRODUCT_WIDGET_ARD[event], ...FIELDS] as const, ...analyticsData };
  if (kind === 'CLICK') Analytics.clickEvent(record);
  if (kind === 'IMPRESSION') Analytics.impressionEvent(record);
}
