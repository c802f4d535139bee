const TRACK_ORDER_STATUSES = ['PENDING', 'ACCEPTED', 'DISPATCH_READY', 'DELIVERED'];
const TRACK_ORDER_TEXT = 'Track order here';

/** The label of an order's button, where it depends on the product type. */
const PRODUCT_CTA_TEXT: Readonly<Record<string, string>> = {
  DIGITAL: 'Download Now',
  APPOINTMENT: 'Track booking here',
};

export function getOrderCtaText({ orderType = 'PHYSICAL', orderStatus = '' }) {
  if (orderStatus === 'CANCELLED') return 'Track refund here';
  if (!TRACK_ORDER_STATUSES.includes(orderStatus)) return TRACK_ORDER_TEXT;
  return PRODUCT_CTA_TEXT[orderType] ?? TRACK_ORDER_TEXT;
}
