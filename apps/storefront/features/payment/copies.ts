export const PAYMENT = 'Payment';

export const PAY_BY_ANY_UPI_LABEL = 'Pay by any UPI app';
export const NEW_PAYMENT_METHOD = 'Choose a payment method';
export const RECOMMENDED_PAYMENT_METHOD = 'Preferred/Saved Payment Methods';
export const MORE_PAYMENT_METHOD = 'More Payment Methods';
export const SELECT_A_BANK = 'Select a Bank';

export const PAYMENT_FOOTER_SECTION = {
  view_detailed_bill: 'View Detailed Bill',
  hide_detailed_bill: 'Hide Detailed Bill',
  pay_now: 'Pay Now',
};

export const NEW_UPI_METHOD = {
  ENTER_UPI_ID: 'Enter your UPI ID',
  VPA_ERROR: 'Please enter valid UPI ID',
  UPI_SAVED_SECURELY: 'UPI ID will be securely saved for future use',
};

export const SAVE_CARD = 'Save card as per ';
export const RBI_GUIDELINE = 'RBI guidelines.';
export const NETBANKING_UNAVAILABLE = 'Netbanking unavailable for this bank';

export const PAYMENT_WARNING_TEXT =
  'You will be redirected to your bank’s website, please DO NOT refresh or press back while completing the transaction!';
export const APP_REDIRECTION_TOAST =
  'You will be redirected to the UPI app if its installed in your device to complete the payment';
/** Follows the app's name and a space. */
export const APP_NOT_INSTALLED =
  'App might not be installed in your device, please choose a different app for UPI payment';

export const VERIFYING = {
  HOLD_ON: 'Hold on...',
  STATUS: "We're verifying your payment status",
};

/** Toasts for a shopper who is on another screen by now. */
export const OUTCOME_TOAST = {
  PLACED: 'Order successfully placed!',
  FAILED: 'Payment failed',
  PENDING: 'Awaiting payment status',
  UNPAID: 'Your order still awaits payment',
};

export const ORDER_SUCCESS_COPY = {
  YAAY_ORDER_PLACED: 'Yaay!\nOrder successfully\nplaced!',
  /** Stands between the store's name and the estimate. */
  DELIVERY_IN_DAYS: 'will deliver the order in ',
};
