export const EMPTY_COPIES = {
  title: 'No chats yet',
  text: 'Chat with sellers on Doriv.\nAll your chats will be available here',
  cta: 'Explore Doriv',
};

export const EMPTY_CONVERSATION_COPIES = {
  shopper:
    'You can use this space to discuss any \nquestions you have about this brand, inquire \nabout your order, or even share any special \ninstructions.',
  guest: 'Use chat to discuss any inquiries, questions, or \nspecial instructions with us hassle-free.',
};

export const NUDGE_COPIES = {
  PRIMARY_TEXT: 'Closing your browser will erase this chat.',
  CTA_TEXT: 'Log in',
  SECONDARY_TEXT_PREFIX: 'to get notified whenever',
  SECONDARY_TEXT_SUFFIX: 'responds',
};

export const HEADER_COPIES = {
  TYPING: 'Typing...',
  SHOP_DEFAULT_NAME: 'Store',
  CALL_HINT: 'For urgent queries, consider reaching us directly over a call.',
};

export const MENU_COPIES = { block: 'Block chat', unblock: 'Unblock chat' };

export const ENQUIRY_COPIES = {
  ADD_QUERY: 'Add a query for',
  REQUEST_PRICE: 'Request price for',
  FIELD: 'Your query',
  CTA_TEXT: 'Send message',
  SENT: 'Query sent to seller over chat',
};

export const WAITING_COPIES = {
  late: 'The seller can’t be reached just now. Your message will be sent as soon as possible.',
};

/** Texts of the cards in a conversation. */
export const CARD_COPIES = {
  TRACK_ORDER_STATUS_TEXT: 'Track order status',
  COPY_COUPON: 'Coupon code copied!',
  ORDER_DETAILS: 'Order details',
  VIEW_FORM: 'View Form',
  CUSTOM_PRODUCTS: 'Custom Products',
  VIEW_CART: 'View Cart',
  IN_CART: 'Item added to cart',
  WHATSAPP: 'Whatsapp Number',
};

/** `{0}` is the store's slug. */
export const TEMPLATE_MSG =
  'Hi, your request has been sent to {0} The seller will get back to the respective quote within 24-48 hours. You can chat with the seller here for additional queries';
