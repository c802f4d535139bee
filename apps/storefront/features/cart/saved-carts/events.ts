/** What the list of saved carts tells analytics. */
export const SAVED_CARTS_EVENTS = {
  CART_EMPTY_STATE: 'carts-empty-state',
  EXPLORE_DORIV_BTN: 'explore-kivos-btn',
  SAVED_CART_WIDGET: 'saved-cart-widget',
  CLEAR_CART_BTN: 'clear-cart-btn',
  UNDO_DELETE_CART_BTN: 'undo-delete-cart-btn',
  PROCEED_TO_CHECKOUT_BTN: 'proceed-to-checkout-btn',
  CLEAR_ALL_CART_BTN: 'clear-all-carts-btn',
  CLEAR_ALL_CART_CONFIRMATION: 'clear-all-carts-confirmation-popup',
  CART_CLEARING_REASON: 'cart-clearing-reason',
  CARTS_CLEARED: 'carts-cleared',
  STORE_DETAILS_CATEGORY: 'cart-store-details',
  PRODUCT_DETAILS_CATEGORY: 'cart-product-details',
} as const;

/** The context of events that concern no single cart. */
export const ALL_CARTS = 'all carts';
