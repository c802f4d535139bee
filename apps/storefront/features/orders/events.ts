const RETURNED = ['status', 'refundId'] as const;
const MEETING = ['status', 'orderId', 'vendorId', 'meetJoinPresent'] as const;
const ORDER = ['orderId', 'orderStatus'] as const;

/** What the account's list of orders tells analytics: an event's category, and after it what its context may hold. */
export const ANALYTICS_COPIES = {
  PROFILE_CARD: ['customer-profile-card', 'customerName', 'customerEmail', 'customerMobile'],
  PROFILE_CARD_SAVED_ADDRESSED_CTA: 'customer-profile-card-saved-addresses-btn',
  PROFILE_CARD_LOVED_DORIV_CTA: 'customer-profile-card-loved-kivos-btn',
  HELP_AND_SUPPORT_CTA: 'help-and-support-btn',
  ABANDONED_CART_BTN: 'customer-profile-carts-btn',
  ACTIVE_ORDERS_DETAILS_CARD: ['active-orders-details-card', 'status'],
  ACTIVE_ORDERS_RETRY_PAYMENT: ['active-orders-retry-payment-btn', ...RETURNED],
  PAST_ORDERS_DETAILS_CARD: ['past-orders-details-card', 'status'],
  PAST_ORDERS_REORDER_CTA: ['past-orders-reorder-btn', ...RETURNED],
  PAST_ORDERS_CHECK_REFUND: ['past-orders-refund-btn', ...RETURNED],
  PAST_ORDER_RATING: ['past-order-rating-bar', 'rating', 'status'],
  ACTIVE_ORDER_MEETING: ['active-orders-imp', ...MEETING],
  JOIN_MEETING: ['active-order-join-meet', ...MEETING],
  BACK_BTN: 'account-back-btn',
} as const;

/** Events of the button on an order in the list. */
export const EVENTS_MAP = {
  RETRY_PAYMENT: ANALYTICS_COPIES.ACTIVE_ORDERS_RETRY_PAYMENT,
  REORDER: ANALYTICS_COPIES.PAST_ORDERS_REORDER_CTA,
  CHECK_REFUND: ANALYTICS_COPIES.PAST_ORDERS_CHECK_REFUND,
} as const;

/** Events of an order's page and its tracking. */
export const ORDER_EVENTS = {
  HELP: 'header-help-btn',
  CHAT: 'header-chat-btn',
  SHARE: ['share-btn', ...ORDER],
  RATING_BAR: 'rating-bar',
  RATING: 'order-rating',
  TRACK: 'track-order-btn',
  REORDER: 'repeat-order-btn',
  RETRY: 'retry-payment-btn',
  CANCEL: 'cancel-order-btn',
  TRACKING_CHAT: 'track-order-card-chat-btn',
  TRACKING_CANCEL: 'track-order-card-cancel-order-btn',
  TRACKING_LINK: 'track-order-card-track-link',
  CANCEL_DIALOG: 'cancel-order-popup',
  CANCEL_DIALOG_DISMISS: 'cancel-order-popup-dismiss-btn',
  CANCEL_DIALOG_CONFIRM: 'cancel-order-popup-cancel-order-btn',
  ITEM: ['post-order', 'position', 'vendorId', 'orderStatus', 'orderId', 'meetJoinPresent'],
  VIEW_FORM: ['view-form', ...ORDER],
  DOWNLOAD: ['download-form', ...ORDER],
  MEETING: ['post-order-join-meet', 'orderId', 'action'],
  SELLER_NOTE: 'categories-floating-btn',
  PAYMENT_FAILED: ['payment-failed-retry-another-method-half-card', 'transactionId'],
  PAYMENT_FAILED_DISMISS: ['payment-failed-retry-another-method-half-card-dismiss-btn', 'transactionId'],
  PAYMENT_FAILED_RETRY: ['payment-failed-retry-another-method-half-card-retry-btn', 'transactionId'],
} as const;
