import { useConversationMessageUnreadCount } from '@chat/state/useChatUnreadCount';
import { useFetchConversationUnreadCount } from '@chat/state/useFetchConversationUnreadCount';
import { useMemo } from 'react';
import { useCreateChatConversation } from './useCreateChatConversation';

/** The number of unread messages from a store. */
export function useChatStoreUnreadCount(storeId: string): number {
  const { conversationId = '' } = useCreateChatConversation({ storeId });
  useFetchConversationUnreadCount(useMemo(() => (conversationId ? [conversationId] : []), [conversationId]));
  return useConversationMessageUnreadCount(conversationId);
}
