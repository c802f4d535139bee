const STORY = ['storeId', 'storyId', 'highlightId', 'highlightTitle'] as const;

/** What the stories tell analytics: an event's category, and after it the fields that its context may hold. */
export const STORY_EVENTS = {
  PROGRESS_BAR: ['highlights-bar', ...STORY],
  LOVE: ['highlights-bar-love-this-btn', ...STORY],
  CLOSE: ['highlights-close', ...STORY],
  SHARE: ['highlights-share', ...STORY],
  PRODUCT_CARD: ['highlights-product-card', ...STORY, 'productId'],
  SEE_PRODUCT: ['highlights-see-product', ...STORY, 'productId'],
  CHAT: ['highlights-bottom-bar-chat-with-us', ...STORY],
  OPEN_CHAT: ['highlights-bottom-bar-open-chat', ...STORY],
  COPY_LINK: ['highlights-copy-share-link', ...STORY],
  COVER_CHAT: ['highlights-share-chat-with-us', ...STORY],
  END_COVER: ['highlights-end-cover', ...STORY],
} as const;
