const DELIVERY = ['address_label', 'pincode', 'del_eta', 'del_charge_msg', 'store_id', 'del_time'] as const;

/** Events of the alternate front that differ from the regular one's. */
export const ALTERNATE_FRONT_EVENTS = {
  CLICK_ADDRESS: ['click-address', ...DELIVERY],
  FOLLOW: 'store-details-card-follow-btn',
  CART: ['your-cart-bottom-bar', 'items'],
} as const;
