// The product's details in the events of both steps towards the cart.
const FACTS = ['productType', 'price', 'discountedPrice', 'isRecommended', 'isItemAvailable'] as const;
const FORMS = ['isFormPresent', 'isEnquiryFormPresent'] as const;
const STEP = ['isEditMode', 'isEnquireMode', 'cartId', 'billAmount'] as const;
const SLOT = [
  'productId',
  ...FACTS,
  'isVariantsPresent',
  ...FORMS,
  'variantId',
  ...STEP,
  'slot',
  'selectedSlotText',
] as const;

const PRODUCT = ['storeId', 'productId'] as const;
const DELIVERY = ['store_id', 'product_id'] as const;

/** What the product page tells analytics: an event's category, and after it the fields that its context may hold. */
export const ARD_EVENTS = {
  DETAILS: ['product-details', ...PRODUCT],
  HOW_IT_WORKS: ['how-it-works', ...PRODUCT],
  DESCRIPTION: ['product-description', ...PRODUCT],
  RECOMMENDED_PRODUCTS: ['recommended-products', 'storeId', 'productIds'],
  RECOMMENDED_PRODUCT_CARD: ['recommended-products-card', 'productId', 'storeId'],
  ADD_TO_CART: 'add-to-cart-btn',
  ENQUIRE_PRICE: 'enquire-price-btn',
  COUPONS: 'coupon-dropdown-btn',
  COUPON_COPY: 'coupon-copy-btn',
  DEL_INFO: ['del-info', ...DELIVERY, 'del_estimate_msg', 'del_charge_msg', 'del_time'],
  DEL_INFO_ADDRESS: ['del-info-address', ...DELIVERY],
  RETURNS: ['refunds-return-tab', ...DELIVERY],
  STORE_DETAILS: 'store-details',
  FOLLOW_STORE: 'store-details-follow-store-btn',
  UNFOLLOW_STORE: 'store-details-unfollow-store-btn',
  CHAT: ['chat-with-us-pdp', 'productId', 'productType', 'selectedVariant'],
  SHARE_WHATSAPP: 'share-product-whatsapp-btn',
  SHARE_MORE: 'share-product-meatballs-menu-btn',
  HEADER_SEARCH: 'header-search-btn',
  HEADER_CHAT: 'header-chat-btn',
  HEADER_SHARE: 'header-share-store-btn',
  HEADER_CHAT_POPUP: ['header-chat-popup', 'item_id'],
  FORM: ['product-cta-user-form', 'productId', 'variantId', ...FACTS, ...FORMS, ...STEP],
  UPLOAD_FILE: 'upload-file',
  DELETE_FILE: 'delete-file',
  FIXED_SLOTS: ['book-prefered-slot', ...SLOT],
  ANY_SLOT: ['product-cta-preferred-slot', ...SLOT],
  ALL_BOOKED: ['all-slot-booked', 'category', 'context'],
} as const;
