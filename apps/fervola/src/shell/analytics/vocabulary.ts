/** Words that the host's analytics know. Misspelt ones were sent that way from the start, and stay. */

/** Sent where a caller names no screen, object or value. */
export const DEFAULT_STRING_VALUE = 'invalid';

/** Sent to the host with "FV-" in front. */
export const LOG_SCREEN_NAME = {
  DEAL_CATALOG: 'DealCatalog',
  RN_SEARCH_SRP: 'RN_SRP_LOAD',
  RN_RDP_LOAD: 'RN_RDP_LOAD',
  RN_COLLECTION_LOAD: 'RN_COLLECTION_LOAD',
  FV_HOME: 'Home',
  SEARCH_LANDING: 'SearchLanding',
  SEARCH_EXPLORATION: 'SearchExploration',
  COLLECTION_DETAILS: 'CollectionDetails',
  SORT_AND_FILTER_HOME: 'HomeSortFilter',
  SORT_AND_FILTER_COLLECTIONS: 'CollectionsSortFilter',
  RESTAURANT_DETAIL: 'Detail',
  FERVOLA_RDP: 'fervola_rdp',
  GALLERY: 'Gallery',
  MENU: 'Menu',
  PAYMENT_LANDING: 'QRScanner',
  PAYMENT_CART: 'PaymentCart',
  PAYMENT_SUCCESS_ANIMATION: 'PaymentSuccessAnimation',
  PAYMENT_SUCCESS: 'PaymentSuccess',
  GALLERY_IMAGE_VIEW: 'GalleryImageViewer',
  MENU_IMAGE_VIEWER: 'MenuImageViewer',
  ONBOARDING: 'Onboarding',
  SEARCH_SUGGESTION: 'SearchSuggestion',
  PAYBILL_LANDING: 'PayBillLanding',
  PAYMENT_BILL: 'PaymentBill',
  YELVO_PLAN_VIEW: 'yelvo-plan-view',
  COLLECTION_SORT_FILTER: 'CollectionsSortFilter',
  HOME_SORT_FILTER: 'HomeSortFilter',
  INITAPP: 'InitApp',
  BOOKED_DEAL_DETAIL: 'BookedDealDetail',
  DEALSELECTION: 'DealSelection',
  EVENT_TICKET_BOOKING: 'EventTicketBooking',
  TABLE_BOOKING: 'TableBooking',
  REVIEW_BOOKING: 'ReviewBooking',
  BOOKING_SUCCESS: 'BookingSuccess',
  BOOKING_LOADING: 'BookingLoading',
  DEAL_CART: 'DealCart',
  PAYMENTBILL: 'PaymentBill',
  DEAL_DETAIL: 'Deal-Detail',
  DEAL: 'Deal',
  BUY_DEAL: 'BuyDeal',
  BOOKING_LIST_DETAILS: 'BookingListDetails',
  LITE_MODE_POPUP: 'LiteModePopup',
  FERVOLA_HOME: 'FV-Home',
  TICKET_SELECTION: 'TicketSelection',
  PREPAID_DEAL_SELECTION: 'FV-PrepaidDealSelection',
  PREPAID_DEAL_CART: 'FV-PrepaidCart',
  RESTAURANT_VIEW: 'restaurant_view',
  TABLE_RESERVED: 'table_reserved',
} as const;

/** Events for `logClevertapEvent`. */
export const LOG_EVENT_NAME = {
  MERVAN_RESTAURANT_DETAIL_PAGE: 'Mervan_Restaurant_Detail_Page',
  MERVAN_HOMEPAGE_VIEW: 'Mervan_homepage_view',
  FERVOLA_SEARCH: 'Fervola_search',
  MERVAN_PAYMENT_SUCCESS: 'Mervan_payment_success',
  MERVAN_SIMILAR_RESTAURANTS: 'Mervan_similar_restaurants',
  FERVOLA_TOLQ_DEAL_PURCHASE: 'Fervola_TOLQ_Deal_Purchase',
  FERVOLA_BOOKING_CONFIRM: 'fervola_booking_confirm',
  FERVOLA_BOOKING_PENDING: 'fervola_booking_pending',
  FERVOLA_TOLQ_RDP_HALFCARD_VIEW: 'Fervola_TOLQ_RDP_Halfcard_View',
  FERVOLA_BANNER_CLICK: 'Fervola_Banner_Click',
  BOOKED_DEAL_SHARE_CLICK: 'Booked_Deal_Share_Click',
  FERVOLA_EXCLUSIVE_DEALS_COLLECTION_CLICK: 'Fervola_exclusive_Deals_collection_Click',
  FERVOLA_CONFIRM_RESERVATION_CLICK: 'Fervola_Confirmed_Reservation_Click',
  FERVOLA_EVENT_SCREEN_VIEW: 'Fervola_event_screen_view',
} as const;

/** Events for `logAppsflyerEvent`. */
export const LOG_APPSFLYER_EVENT_NAME = {
  MERVAN_HOMEPAGE_VIEW: 'af_fervola_homepage_view',
  MERVAN_PURCHASE: 'af_fervola_purchase',
  MERVAN_FIRST_PURCHASE: 'af_fervola_first_purchase',
  MERVAN_AF_TOLQ_DEAL_PURCHASE: 'af_tolq_deal_purchase',
  MERVAN_AF_TOLQ_RDP_BANNER_CLICK: 'af_tolq_rdp_deal_banner_click',
  MERVAN_AF_TOLQ_COLLECTION_LISTING_PAGE_VIEW: 'af_tolq_collections_listing_page_view',
  MERVAN_AF_TOLQ_BUY_DEAL_CLICK: 'af_tolq_buy_deal_click',
} as const;

/** Values inside purchase events. */
export const APPSFLYER_PAYMENT_EVENT_NAME = {
  CURRENCY: 'INR',
  TYPE_RESTAURANT: 'RESTAURANT',
  USER_STATUS_YELVO: 'yelvo',
  USER_STATUS_NON_YELVO: 'non-yelvo',
  TOLQ_DISCOUNT: 'Tolq Deal Discount',
  REGULAR_DISCOUNT: 'Regular Discount',
} as const;

// Contexts of single records

export const COUPON_SUCCESS = 'coupon_apply_success';
export const COUPON_FAILIURE = 'coupon_apply_error';
export const TOLQ = 'TOLQ';
export const IMAGE_BANNER_CAROUSEL = 'image-banner-carousel';
export const TOPICAL_BANNER = 'Topical Banner';

// Load and error events of the performance monitor

export const LITE_MODE_PREFIX = 'lite_mode_';
export const CART_ERROR = 'cart-error';
export const PAY_BILL_LANDING_ERROR = 'pay-bill-landing-api-error';
export const PAYMENT_SUCCESS_ERROR = 'payment-success-error';
export const LITE_MODE_EVENTS = {
  LITE_MODE_ENTER: 'lite-mode-enter',
  LITE_MODE_SHOWN_HOME: 'lite-mode-shown-home',
  LITE_MODE_EXIT: 'lite-mode-exit',
  LITE_MODE_BACK_CLICK: 'lite-mode-back-click',
  LITE_POPUP_QUICK_PAY_CLICKED: 'lite-popup-quick-pay-clicked',
  LITE_POPUP_EXPLORING_CLICKED: 'lite-popup-exploring-clicked',
  LITE_POPUP_CROSS_CLICKED: 'lite-popup-cross-clicked',
  PAY_BILL_LANDING_ENTER: 'pay-bill-landing-enter',
  DEAL_CARD: 'deal-card',
  NEARBY_SEARCH_VIEW: 'near-restaurant-view',
  LITE_MODE_PAY_BILL_LANDING_ERROR: 'lite-mode-pay-bill-landing-error',
  LITE_MODE_PAYMENT_CART_ERROR: 'lite-mode-payment-cart-error',
  LITE_MODE_PAYMENT_SUCCESS: 'lite-mode-payment-success',
  LITE_MODE_PAYMENT_SUCCESS_ERROR: 'lite-mode-payment-success-error',
} as const;
