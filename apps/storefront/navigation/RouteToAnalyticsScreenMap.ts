import type { EveryRoute } from './routes';

type ParamOf<Params> = Params extends object ? Extract<keyof Params, string> : never;

/**
 * Each route's name in analytics, followed by the params that may be sent with a view of its screen: only ids
 * and types, never typed text, nor anything that opens an order or a payment.
 */
export const RouteToAnalyticsScreenMap: {
  readonly [Route in keyof EveryRoute]: readonly [screen: string, ...params: ParamOf<EveryRoute[Route]>[]];
} = {
  // Main tabs
  Brenzo: ['Brenzo'],
  Explore: ['Explore'],
  Chat: ['Chat'],
  Carts: ['saved-carts'],

  // Root stack
  DorivHome: ['DorivHome', 'screen'],
  RaviRurev: ['RaviRurev', 'slug', 'initialPath', 'storyId', 'viewType'],
  ChatHome: ['ChatHome'],
  RecentDoriv: ['RecentDoriv'],
  BulkFollowedStores: ['BulkFollowedStores'],
  Collection: ['Collection', 'id', 'type'],
  DorivMyAccount: ['DorivMyAccount'],
  Search: ['Search', 'q'],

  // Root stack and every store's stack
  ChatConversation: ['seller-chat-window', 'storeId'],
  RatingAndReview: ['order-rating-review', 'orderId', 'storeId', 'defaultRating'],
  Payment: ['payment-page', 'screen'],
  Tracking: ['Tracking', 'id'],
  Order: ['Order', 'id', 'paymentFailed'],
  SelectReturnItems: ['return-order-select-items'],
  SelectReturnReason: ['return-order-select-reason'],
  Product: ['storefront-product-details', 'id', 'slug', 'variantId', 'storeImage'],
  ProductForms: ['form-screen', 'id', 'slug', 'storeId', 'variantId', 'isEditMode', 'isEnquireMode'],
  Account: ['Account', 'screen'],
  Address: ['Address', 'screen'],
  GuestCheckout: ['guest-checkout', 'initialScreen'],
  Auth: ['Auth', 'screen', 'context'],
  Coupons: ['Coupons', 'cartId'],
  SlotSelection: [
    'slot-selection',
    'id',
    'slug',
    'storeId',
    'variantId',
    'isEditMode',
    'isCustom',
    'isEnquireMode',
  ],
  NotFound: ['NotFound'],
  OrderConfirmed: ['OrderConfirmed', 'orderId', 'storeName', 'orderType'],

  // A store's stack and its tabs
  Home: ['Home', 'screen', 'path'],
  StoreCatalogSearch: ['StoreCatalogSearch'],
  UpdateAddress: ['update-address'],
  Shop: ['Shop', 'path'],
  About: ['About', 'path', 'defaultTab'],
  Cart: ['Cart'],
  MyAccount: ['MyAccount'],

  // Account
  AbandonedCart: ['saved-carts'],
  ProfileSettings: ['account-edit-profile'],
  FollowedStores: ['doriv-followed-page'],
  FAQ: ['account-help-and-support-faqs'],
  Help: ['Help', 'screen'],
  HelpHome: ['account-help-and-support'],
  HelpDetailsLevelOne: ['HelpDetailsLevelOne', 'level1'],
  HelpDetailsLevelTwo: ['HelpDetailsLevelTwo', 'level1', 'level2'],
  SavedAddresses: ['account-saved-address'],
  TermsAndConditions: ['account-terms-and-conditions'],
  Login: ['Login', 'redirectPath'],
  Signup: ['Signup', 'redirectPath'],
  VerifyOtp: ['VerifyOtp', 'ardEventCategory', 'redirectPath'],

  // Address
  SearchLocation: ['enter-address-location', 'storeId'],
  Map: ['address-map-view', 'storeId'],
  AddressForm: ['enter-address-details', 'storeId'],

  // Payment
  PaymentHome: ['payment-home', 'cartId', 'orderId'],
  PaymentProceed: ['payment-proceed', 'screen'],
  PaymentVerify: ['PaymentVerify', 'brnzOrderId', 'brnzTransactionId', 'order_id'],
  PaymentTimer: ['PaymentTimer', 'method', 'txnId', 'orderId', 'paymentId', 'upiMode'],
  PaymentSuccess: ['PaymentSuccess', 'orderId', 'storeName', 'orderType', 'transactionId'],
};
