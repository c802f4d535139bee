export const FOLLOW_COPIES = {
  FOLLOWED: 'This kivo will now be available for you on Brenzo Doriv',
  UNFOLLOWED: 'Successfully unfavorited this kivo',
  FAILED: 'Something went wrong',
  LABEL: 'Follow this store',
};

export const SF_COPIES = { LOVE_THIS: 'Love this' };

export const STORE_POLICY = { NOT_ALLOWED: 'Not allowed' };

/** Stands after the number of a return window. */
export const UNIT_OPTIONS_MAP = { DAYS: 'days', HOURS: 'Hrs' };
export const UNIT_OPTIONS = ['DAYS', 'HOURS'] as const;

export const DELIVERY_ACROSS_INDIA = 'Delivery across India';
/** The store's name follows. */
export const ALL_ORDERS_DELIVERED_BY = 'All orders will be delivered by ';
export const DELIVERY_COPY = {
  ORDERS_AND_DELIVERY: 'Orders and delivery',
  ENTER_PINCODE_FOR_ETA: 'Enter pincode details in home page for estimated delivery timeline',
  /** Stands between the store's name and the estimate. */
  DELIVERS_IN: 'delivers in ',
  /** The store's city follows. */
  DELIVERY_ONLY_IN: 'Delivery only in ',
};

/** Texts about the delivery to one address. */
export const DELIVERY_INFO_COPIES = {
  GET_DEL_INFO: 'Get delivery information',
  API_FETCHING_ERROR: "Oops! We couldn't fetch the delivery information for your pincode. Please try again.",
  OFFLINE: 'Currently not taking orders',
};

export const PINCODE_FORM_CONSTS = {
  ADDRESS_INPUT_LABEL: 'Pincode',
  APPLY_BTN: 'Apply',
  HEADER_TTTLE: 'Enter pincode',
  HEADER_DESCRIPTION: 'to view delivery information',
  SMALL_SCREEN_TITLE: 'Enter your pincode to check delivery information',
  INVALID_PINCODE_ERROR: 'Please enter a valid 6 digit pincode',
};
