const ORDER = ['orderId', 'storeId'] as const;

/** What rating an order tells analytics: an event's category, and after it the fields that its context may hold. */
export const REVIEW_EVENTS = {
  MODAL: ['order-rating-review-modal', 'storeId', 'orderId'],
  SUBMIT: ['submit-review-btn', ...ORDER, 'ratingStars', 'feedback', 'isImageUploaded'],
  STAR: ['rating-star', 'orderId', 'ratingStars', 'storeId'],
  FEEDBACK: ['rating-feedback', ...ORDER],
  ADD_PHOTO: ['add-photo', ...ORDER],
  CHAT_STARS: ['chat-msg', 'storeId', 'orderId', 'messageType', 'conversationId', 'ratingStars'],
  UPLOAD: ['chat-upload-image-half-card', 'selectedOption', 'option'],
} as const;
