/** The message types that a shop's chat adds to the standard ones. */
export const CustomMessageTypes = {
  PRODUCT_SHARE: 'productShare',
  PRODUCT_ENQUIRE: 'productEnquire',
  IMAGE_ENQUIRE: 'imageEnquire',
  CUSTOM_PRODUCT_ENQUIRE: 'customProductEnquire',
  ORDER_UPDATE: 'orderUpdate',
  INITIATE_REVIEW: 'initiateReview',
  SUBMITTED_REVIEW: 'submittedReview',
  VIEW_STORY: 'viewStory',
  COUPON: 'coupon',
  RETURN_ORDER: 'returnOrder',
  ENQUIRE_CONFIRM: 'enquireConfirm',
  ADDED_TO_CART: 'addedToCart',
} as const;

/** The area of a free delivery: the whole country, or the shopper's city. */
export const CouponDeliveryType = { INTER: 'INTER', INTRA: 'INTRA' } as const;

/** The shoppers that a coupon is for. */
export const CouponSegmentType = {
  PURCHASED: 'PURCHASED',
  NEW_USER: 'NEW_USER',
  ABANDONED_CART: 'ABANDONED_CART',
  FAVOURITED: 'FAVOURITED',
} as const;

export type MessagePayload = {
  text?: string;
  /** The text that stands for the message in lists and banners. */
  displayText?: string;
  /** The participant for whom the chat service wrote the message. */
  senderId?: string;
  [field: string]: unknown;
};

/** A message as it is sent. */
export type PreparedMessage<Payload extends object = MessagePayload> = {
  id: string;
  /** "text", "image", "video", "quote", or one of the app's own types. */
  type: string;
  payload: Payload;
  /** The time of writing, in milliseconds. */
  timestamp: number;
};

/**
 * Type → value → the users who added it. "ack" and "read" are receipts; their value is a time in
 * milliseconds.
 */
export type MessageActions = Record<string, Record<string, { uuid: string; actionTimetoken: string }[]>>;

export type ChatMessage = PreparedMessage & {
  publisher?: string;
  timetoken?: string;
  actions?: MessageActions;
  /** Whether the realtime service has refused the message. */
  hasFailed?: boolean;
};

/** The publisher of the chat service's own messages. */
export const SYSTEM_MESSAGE_PUBLISHER = 'kivo-chat-server';
