export const META_PIXEL_EVENT_NAMES = {
  VIEW_CONTENT: 'ViewContent',
  CONTACT: 'Contact',
  ADD_TO_CART: 'AddToCart',
  INITIATE_CHECKOUT: 'InitiateCheckout',
  ADD_PAYMENT_INFO: 'AddPaymentInfo',
  PURCHASE: 'Purchase',
  SEARCH: 'Search',
} as const;

export const META_PIXEL_CONTENT_NAME = {
  STORE_VIEW: 'store-view',
  PRODUCT_VIEW: 'product-view',
  CART_VIEW: 'cart-view',
  PAYMENT_VIEW: 'payment-view',
  UPI: 'upi',
  CARD: 'card',
  BANK: 'bank',
} as const;

export const META_PIXEL_CONTENT_CATEGORY = {
  SF_HOME: 'sf_home',
  SF_RECOMMENDED: 'sf_recommended',
  PRODUCT_DETAILS: 'product_details',
  CART: 'cart',
  CHAT: 'chat',
  MOBILE: 'mobile',
  EMAIL: 'email',
} as const;
