const CONVERSATION = ['conversationId'] as const;

/** What the chat tells analytics: an event's category, and after it the fields that its context may hold. */
export const CHAT_EVENTS = {
  SEARCH: 'search-in-chats',
  ROW: ['chat-convo', 'conversationId', 'storeId', 'unreadCount'],
  GUEST_LOGIN: ['guest-login-cta', 'store_id'],

  SEND: 'chat-message-send-btn',
  SEEN: 'chat-message-view',
  ATTACH: 'add-attachment',
  UPLOAD: 'chat-upload-image-half-card',
  UNBLOCK: ['bottom-bar-unblock-to-chat', ...CONVERSATION],
  UNAVAILABLE: ['bottom-bar-chat-unavailable', ...CONVERSATION],

  CALL: ['call-seller-btn', 'store_id'],
  CALL_HINT: ['call-seller-popup', 'store_id'],
  MENU_BLOCK: ['block-chat', ...CONVERSATION],
  MENU_UNBLOCK: ['unblock-chat', ...CONVERSATION],
  BLOCK_DIALOG: ['block-unblock-pop-up', ...CONVERSATION],
  BLOCK_CANCEL: ['block-unblock-pop-up-cancel-btn', ...CONVERSATION],
  BLOCK: ['block-unblock-pop-up-block-btn', ...CONVERSATION],
  UNBLOCK_DIALOG: ['block-unblock-pop-up-unblock-btn', ...CONVERSATION],
  BLOCKED_NOTICE: 'chat-blocked-toast',

  CARD: ['chat-msg', 'storeId', 'orderId', 'orderStatus', 'messageType', 'conversationId', 'couponData'],
  READ_MORE: ['read-more', 'orderId', 'storeId', 'messageType', 'conversationId'],
  REVIEW_PHOTO: ['click-image', 'orderId', 'storeId', 'messageType', 'conversationId'],
  COPY_COUPON: ['chat-copy-coupon', 'storeId', 'messageType', 'conversationId', 'couponData'],
  BUY: ['custom-item-add-to-cart-btn', 'productId', 'productType', 'price', 'discountPrice', 'variantId'],

  ENQUIRY: 'enquire-enter-query-half-card',
  ENQUIRY_CLOSED: 'close-chat-half-card',
  STORY_ENQUIRY: ['highlights-enquire-enter-query-half-card', 'storeId', 'storyId', 'highlightTitle'],
  STORY_ENQUIRY_SENT: ['highlights-enter-query-half-card-send-btn', 'storeId', 'storyId', 'highlightTitle'],
  STORY_ENQUIRY_CLOSED: [
    'highlights-enter-query-half-card-close-btn',
    'storeId',
    'storyId',
    'highlightTitle',
  ],
} as const;
