/** How many messages wait in the shopper's conversation with a store. There are none before the chat is built. */
export const useChatStoreUnreadCount = (_storeId: string): number | undefined => undefined;
