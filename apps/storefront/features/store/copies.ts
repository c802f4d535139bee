export const FOLLOW_COPIES = {
  FOLLOWED: 'This kivo will now be available for you on Brenzo Doriv',
  UNFOLLOWED: 'Successfully unfavorited this kivo',
  FAILED: 'Something went wrong',
  LABEL: 'Follow this store',
};

export const SF_COPIES = { LOVE_THIS: 'Love this' };

export const STORE_POLICY = { NOT_ALLOWED: 'Not allowed' };

/** Follows the number of a return window. */
export const UNIT_OPTIONS_MAP = { DAYS: 'days', HOURS: 'Hrs' };
export const UNIT_OPTIONS = ['DAYS', 'HOURS'] as const;

export const DELIVERY_ACROSS_INDIA = 'Delivery across India';
/** The store's name follows. */
export const ALL_ORDERS_DELIVERED_BY = 'All orders will be delivered by ';
export const DELIVERY_COPY = {
  ORDERS_AND_DELIVERY: 'Orders and delivery',
  ENTER_PINCODE_FOR_ETA: 'Enter pincode details in home page for estimated delivery timeline',
  /** Between the store's name and the estimate. */
  DELIVERS_IN: 'delivers in ',
  /** The store's city follows. */
  DELIVERY_ONLY_IN: 'Delivery only in ',
};
