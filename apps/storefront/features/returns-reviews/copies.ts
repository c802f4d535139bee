export const REVIEW_COPIES = {
  ADD_PHOTO_PREFIX: 'Add a photo ',
  ADD_PHOTO_SUFIX: 'to help us better understand your concerns.',
  SNACKBAR_FAILURE_TEXT_PREFIX: 'Oops! ',
  SNACKBAR_FAILURE_TEXT_SUFFIX: " It seems we're having trouble submitting your review, Please try again",
  INPUT_PLACEHOLDER: 'Please share your feedback here.',
  DEFAULT_TITLE: 'Please provide your feedback',
  SUBMIT_BTN_TEXT: 'Submit',
  SUBMIT_REVIEW_BTN_TEXT: 'Submit Review',
  INPUT_LABEL: 'Your Review',
  /** Shown when the shopper is on another screen by now. */
  SENT: 'Your review has been sent',
};

const TITLE: Partial<Record<number, string>> = {
  1: 'Oh no! Tell us what went wrong',
  2: 'Oh no! Tell us what went wrong',
  3: 'Uh-Oh! Tell us what we can improve',
  4: 'Great! Tell us what impressed you!',
  5: 'Great! Tell us what impressed you!',
};

/** The title above the review, by the number of stars. */
export const getTitle = (stars: number) => TITLE[stars] ?? REVIEW_COPIES.DEFAULT_TITLE;

export const RETURN_REASONS = [
  'Received damaged product',
  'Product missing',
  'Wrong product received',
  'Size or fit issues',
  'Other issues',
] as const;

export const RETURN_COPIES = {
  ITEMS_HEADER: 'Request a Return or Exchange',
  REASON_HEADER: 'Return or Exchange',
  ITEMS_TITLE: 'Need to make a return?',
  ITEMS_SUBTEXT: 'Select the items you wish to return from your order',
  CONTINUE: 'Continue',
  REASON_TITLE: 'Reason for return*',
  COMMENT_PLACEHOLDER: 'Comments',
  ADD_PHOTO: 'Add a photo',
  ADD_PHOTO_SUBTEXT: ' to help us better understand your concerns.',
  PHONE_TITLE: 'Please provide phone number(UPI linked) for a smooth refund process*',
  PHONE_PLACEHOLDER: 'Enter UPI linked phone number',
  REFUND_INFO: '* Refund is subject to approval',
  SEND_MESSAGE: 'Send message',
  SUBMIT_RETURN_TEXT:
    "Thank you for submitting your return request. We've received your details and are getting to work on it.",
  DONE: 'Done',
  DISCLAIMER:
    "Once we receive all information, we will inspect the same internally and notify you of the status of your refund/ exchange. If a refund is approved, we will process it to the UPI phone number you've shared, typically within 5-7 business days. For exchange, we aim to dispatch the new items within 2-3 business days.",
};
