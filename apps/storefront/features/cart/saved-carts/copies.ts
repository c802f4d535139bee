export const COPIES = {
  CLEAR_CART_TOOLTIP_TEXT: 'Clear carts with ease!',
  CLEAR_ALL_CART_CONFIRMATION_TEXT: 'Clear all carts',
  CART_CLEAR_CONFIRMATION_TITLE: 'Are you sure?',
  CART_CLEAR_CONFIRMATION_DESCRIPTION:
    'Those are some good looking carts! We can still keep saving them here in case you change your mind later.',
  CART_CLEAR_CONFIRMATION_CANCEL_BTN_TEXT: 'Cancel',
  FIRST_TIME_EMPTY_CART_TITLE: 'Time for a fresh start!',
  FIRST_TIME_EMPTY_CART_DESCRIPTION: "Let's create a brand new cart.",
  EMPTY_CART_TITLE: 'Let’s get cart-ed!',
  EMPTY_CART_DESCRIPTION: 'Looking for some inspiration?',
  EMPTY_CART_CTA_TEXT: 'Explore Doriv',
  CLEAR_CART_TEXT: ' Ready for a fresh start? ',
  CLEAR_CART_BTN_TEXT: 'Clear all carts',
  CART_KEBAB_DROPDOWN_TEXT: 'Clear cart',
  CTA_TEXT: 'Proceed to checkout',
  FEEDBACK_TOAST_PREFIX: 'Thanks for sharing your feedback with us!',
  BULK_FEEDBACK_TOAST_SUFFIX: 'It’ll help us improve our services',
  STORE_FEEDBACK_TOAST_PREFIX: 'It’ll help',
  STORE_FEEDBACK_TOAST_SUFFIX: 'get even better',
};

export const getFeedbackToastMsg = (storeName?: string) =>
  `${COPIES.FEEDBACK_TOAST_PREFIX}\n${
    storeName
      ? `${COPIES.STORE_FEEDBACK_TOAST_PREFIX} ${storeName} ${COPIES.STORE_FEEDBACK_TOAST_SUFFIX}`
      : COPIES.BULK_FEEDBACK_TOAST_SUFFIX
  }`;
