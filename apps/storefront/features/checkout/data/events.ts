const CART = ['cartId', 'cartType', 'billAmount'] as const;

/** Events for each next step from a cart, with an amount to pay and without one. */
export const ARD_EVENTS_NAMES = {
  PROCEED: ['proceed-to-pay-btn', ...CART],
  BUY_FREE: ['buy-now-for-free', ...CART],
  GUEST_PROCEED: ['continue-to-payment-btn', ...CART],
  GUEST_PROCEED_FREE: ['continue-to-payment-btn-free', ...CART],
} as const;

/** The checkout's other events. */
export const CHECKOUT_EVENTS = {
  ADD_ADDRESS: 'add-address-btn',
  SELECT_ADDRESS: 'select-address-btn',
  CHANGE_ADDRESS: 'change-address-btn',
  EDIT_USER_DETAILS: ['edit-user-details', 'cartId'],
  APPLY_COUPON: 'apply-coupon-btn',
  REMOVE_COUPON: 'remove-coupon-btn',
  VIEW_COUPONS: 'view-coupons-btn',
  SHIPMENT_SEARCH: 'shipment-address-search',
  SHIPMENT_LINE_2: 'shipment-address-line-2',
  SHIPMENT_PINCODE: 'shipment-address-pincode',
} as const;
