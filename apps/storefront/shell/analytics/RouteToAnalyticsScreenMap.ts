/** Route name → the screen's name in analytics; a route without a row goes under its own name. */
export const RouteToAnalyticsScreenMap: Readonly<Record<string, string>> = {
  AbandonedCart: 'saved-carts',
  Carts: 'saved-carts',

  Product: 'storefront-product-details',
  ProductForms: 'form-screen',
  SlotSelection: 'slot-selection',

  Account: 'Account',
  ProfileSettings: 'account-edit-profile',
  FollowedStores: 'doriv-followed-page',
  FAQ: 'account-help-and-support-faqs',
  Help: 'Help',
  HelpHome: 'account-help-and-support',
  HelpDetailsLevelOne: 'HelpDetailsLevelOne',
  HelpDetailsLevelTwo: 'HelpDetailsLevelTwo',
  SavedAddresses: 'account-saved-address',
  TermsAndConditions: 'account-terms-and-conditions',
  GuestCheckout: 'guest-checkout',
  Auth: 'Auth',

  Address: 'Address',
  SearchLocation: 'enter-address-location',
  Map: 'address-map-view',
  AddressForm: 'enter-address-details',
  UpdateAddress: 'update-address',

  Payment: 'payment-page',
  PaymentHome: 'payment-home',
  PaymentProceed: 'payment-proceed',

  ChatConversation: 'seller-chat-window',
  RatingAndReview: 'order-rating-review',
  SelectReturnItems: 'return-order-select-items',
  SelectReturnReason: 'return-order-select-reason',
};
