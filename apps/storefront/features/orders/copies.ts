export const ACCOUNT_COPIES = {
  TITLE: 'My Account',
  YOUR_ORDERS: 'Your orders',
  NOTHING_YET: 'Nothing here yet',
  ORDERS_WILL_BE_HERE: 'All your orders will be\navailable here',
  EXPLORE: 'Explore our Ravirurev',
  FAVOURITES: 'Your favourite Doriv',
  ADDRESSES: 'Your saved addresses',
  HELP: 'Help & support',
};

export const JOIN_MEET_TEXT = 'Join';

export const ORDER_LIST_CTA = {
  REORDER: 'Reorder',
  CHECK_REFUND: 'Check refund status',
  RETRY_PAYMENT: 'Retry Payment',
};

/** The texts around the cancelling of an order, which asks first. */
export const CANCEL_ORDER = {
  CTA_TITLE: 'Cancel order',
  MODAL: {
    TITLE: 'Cancel this order?',
    DESCRIPTION: 'You will receive a full refund since the seller is yet to confirm this order',
    PRIMARY_CTA: 'Cancel order',
    SECONDARY_CTA: 'Dismiss',
  },
  FAILED: 'Failed to cancel the order',
};

export const HEADER_TITLE = 'Tracking details';
export const STORE_DELETED_TEXT = 'This Ravirurev has been permenantly closed by the seller.';

export const RETURN_ORDER_LABELS = {
  REJECTED_REQUEST: 'Rejected request:',
  REASON_FOR_REJECTION: 'Reason for rejection',
  CLOSED_REQUEST: 'Closed request:',
  RESOLUTION: 'Resolution',
  SENT_AN_EXCHANGE: 'Sent an exchange by',
  ADDITIONAL_DETAILS: 'Additional details',
};

export const ORDER_RETURN_CLOSE_RESOLUTIONS = {
  REFUND: 'Amount refunded to customer',
  EXCHANGE: 'Sent an exchange',
  OTHER: 'Other resolutions',
};

export const DATE_FORMAT = 'dd MMM, yyyy, hh:mm a';
