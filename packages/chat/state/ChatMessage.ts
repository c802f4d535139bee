/** The kinds that a shop's chat adds to the chat's own. */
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

/** Where a free delivery holds: across the country, or within the shopper's city. */
export const CouponDeliveryType = { INTER: 'INTER', INTRA: 'INTRA' } as const;

/** Whom a coupon is for. */
export const CouponSegmentType = {
  PURCHASED: 'PURCHASED',
  NEW_USER: 'NEW_USER',
  ABANDONED_CART: 'ABANDONED_CART',
  FAVOURITED: 'FAVOURITED',
} as const;

export type MessagePayload = {
  text?: string;
  /** Stands for the message in lists and banners. */
  displayText?: string;
  /** On whose behalf the chat service wrote it. */
  senderId?: string;
  [field: string]: unknown;
};

/** A message as its sender writes it. */
export type PreparedMessage<Payload extends object = MessagePayload> = {
  id: string;
  /** "text", "image", "video", "quote", or a kind of the app's own. */
  type: string;
  payload: Payload;
  /** When it was written, in milliseconds. */
  timestamp: number;
};

/** Type → value → who added it. "ack" and "read" are receipts; their value is a time in milliseconds. */
export type MessageActions = Record<string, Record<string, { uuid: string; actionTimetoken: string }[]>>;

export type ChatMessage = PreparedMessage & {
  publisher?: string;
  timetoken?: string;
  actions?: MessageActions;
  /** The realtime service didn't take it. */
  hasFailed?: boolean;
};

/** The publisher of what the chat service itself sends. */
export const SYSTEM_MESSAGE_PUBLISHER = 'kivo-chat-server';
