/** How many conversations hold unread messages. There are no conversations before the chat is built. */
export const useChatUnreadCount = () => 0;
