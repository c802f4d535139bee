import { useChatState } from '@chat/state/ChatStateContext';

/** How many conversations hold unread messages. */
export const useChatUnreadCount = () =>
  Object.values(useChatState().conversationsMeta).filter(({ unreadCount = 0 }) => unreadCount > 0).length;
