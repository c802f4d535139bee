/** What the cart tells analytics: an event's category, and after it the fields that its context may hold. */
export const CART_EVENTS = {
  ITEM_ADDED: [
    'item-added-to-cart',
    'productId',
    'productType',
    'custom',
    'variantId',
    'slot',
    'update',
    'itemQuantity',
    'cartExists',
  ],
  CLEAR_DIALOG: ['clear-current-cart-pop-up', 'storeId'],
  CLEAR_CANCELLED: ['clear-current-cart-cancel', 'storeId'],
  CLEAR: ['clear-current-cart', 'storeId'],
} as const;
