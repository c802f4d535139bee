const CARD = [
  'itemId',
  'sfWidget',
  'hasRecommendedTag',
  'isAvailable',
  'index',
  'productType',
  'layout',
] as const;

/** What a store's pages tell analytics: an event's category, and after it the fields that its context may hold. */
export const SF_ANALYTICS_EVENT_NAMES = {
  CHAT_FBA: 'chat-fba',
  OND_ACCORDION: 'order-and-delivery-accordian',
  RP_ACCORDION: 'return-policy-accordian',
  CP_ACCORDION: 'cancellation-policy-accordian',
  SI_ACCORDION: 'store-info-accordian',
  DELIVER_INFO: ['delivery-info', 'addressId', 'pincode', 'deliveryText', 'isDelivering', 'isTakingOrders'],
  ENTER_PINCODE: ['enter-pincode', 'store_id'],
  PINCODE_APPLY: ['pincode-apply', 'store_id', 'pincode'],
  SELECT_ADDRESS: ['select-saved-address', 'store_id'],
  CART_FOOTER: ['cart-footer', 'items', 'cartId'],
  DI_TOAST: 'delivery-info-toast',
  ACCOUNT_CTA: 'my-account-btn',
  SEARCH_CTA: 'search-storefront',
  CHAT_CTA: 'chat-btn',
  BACK: 'back-btn',
  LOVE_STORE_CTA: 'love-this-store',
  SHARE_STORE_CTA: 'share-store',
  PERF_METRICS: ['store-representation-widget', 'rating', 'orders', 'followers'],
  SOCIAL_METRICS: ['store-external-metrics-widget', 'headerValue', 'subtext', 'redirectionLink', 'type'],
  STORY_HIGHLIGHTS: ['story-highlights', 'storiesCount', 'highlightId', 'highlightTitle'],
  STORE_TAB: 'store-tab',
  LINKS_TAB: 'links-tab',
  BADGE_WIDGET_SUFFIX: 'badge-items-widget',
  PRODUCT_CARD: ['product-card', ...CARD],
  PRODUCT_CARD_ADD: ['product-card-add', ...CARD],
  CATALOG_WIDGET_ACCORDION: 'catalog-widget-accordion',
  INSTAGRAM_WIDGET: 'instagram-widget',
  INSTAGRAM_WIDGET_MORE_PHOTOS: 'instagram-widget-more-photos',
  START_A_CHAT_CTA: 'start-a-chat-btn',
  TALK_TO_US: 'talk-to-us-widget',
  MY_LINKS_WIDGET: ['my-links-widget', 'title', 'url', 'hasImage'],
  COUPONS: 'coupon-carousel',
  CATEGORY_DROPDOWN_OPTION_CLICK: ['categories-fba-dropdown', 'selectedCategory'],
  CATEGORY_DROPDOWN: 'categories-floating-btn',
  STAR_SELLER_BADGE: 'star-seller-badge',
  STAR_SELLER_INFO: 'star-seller-info-popup',
  FOLLOW_STORE: 'follow-store-btn',
  DETAILS_CARD: 'store-details-card',
  HEADER_CTA: (action: string) => `header-${action}-btn`,
  NAV_BAR: (tab: string) => `bottom-bar-${tab}-icon`,
} as const;

/** Events for the buttons in the header. */
export const CTA_ANALYTICS_EVENT_MAP = {
  search: SF_ANALYTICS_EVENT_NAMES.SEARCH_CTA,
  chat: SF_ANALYTICS_EVENT_NAMES.CHAT_CTA,
  account: SF_ANALYTICS_EVENT_NAMES.ACCOUNT_CTA,
};

export const ANALYTIC_CONSTANTS = { SAVE_WEBSITE_CTA: ['save-website-cta', 'storeId'] } as const;
