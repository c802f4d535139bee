const PAYMENT = ['orderId', 'cartId', 'productType', 'paymentAmount', 'transactionId'] as const;

/** The names of the payment methods in the "Pay Now" event. */
export const PAYNOW_METHOD_ANALYTICS = {
  NEW_UPI: 'new-upi-method',
  NEW_CARD: 'new-card-method',
  NEW_NETBANKING: 'new-netbanking-method',
  SAVED_CARD: 'saved-card-method',
  SAVED_UPI: 'saved-upi-method',
  SELECT_BANK: ['select-netbanking-bank', ...PAYMENT, 'selectedBank'],
  SELECT_UPI_APP: ['select-upi-app', ...PAYMENT, 'selectedUpiMethod'],
  BACK_BTN: ['payment-back-btn', ...PAYMENT],
} as const;

export const FOOTER_PAYMENT_ANALYTICS = {
  SHOW_BILL: ['show-detailed-bill', ...PAYMENT],
  HIDE_BILL: ['hide-detailed-bill', ...PAYMENT],
} as const;

/** Events for opening and closing a group of methods. */
export const analyticsAccordionMapping = {
  UPI: 'new-payment-options-card-upi-accordion',
  CARD: 'new-payment-options-card-debit-credit-card-accordion',
  NETBANKING: 'new-payment-options-card-net-banking-accordion',
} as const;

/** The payment's other events: each with its category, and the fields that its context may hold. */
export const PAYMENT_EVENTS = {
  PAY_NOW: ['proceed-to-pay-btn', 'category', 'type', 'value', 'packageName', 'params', ...PAYMENT],
  EDIT_DETAILS: ['edit-details', ...PAYMENT],
  NEW_METHODS: 'new-payment-options-card',
  UPI_APP: 'new-payment-options-card-upi-app-tile',
  SAVE_UPI: ['save-upi-check-box', 'checked'],
  UPI_ID: ['add-upi-textbox', 'cartId'],
  UPI_ID_CHECKED: ['upi-verification-msg', 'cartId'],
  SAVE_CARD: ['save-card-check-box', 'checked'],
  CARD_NUMBER: ['enter-card-details', ...PAYMENT],
  POPULAR_BANK: 'popular-banks',
  OTHER_BANK: 'all-banks',
  SAVED_METHODS: 'saved-payment-options-card',
  SAVED_UPI: ['saved-payment-options-card-pay-upi', ...PAYMENT, 'paymentMethod'],
  SAVED_CARD: ['saved-payment-options-card-pay-card', ...PAYMENT, 'paymentMethod'],
  UPI_APP_OPENED: ['upi-app-opened', 'txnId', 'orderId'],
  CANCEL: 'cancel-payment-btn',
  PAID: ['payment_order_successful', 'orderId', 'storeName', 'transactionId'],
} as const;
