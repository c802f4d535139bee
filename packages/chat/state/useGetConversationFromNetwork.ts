import type { ChatConversation } from '@chat/client/ChatConversation';
import { useCallback } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { useChatDispatch } from './ChatStateContext';
import type { ChatAction } from './chatReducer';
import { logError } from './log';

/** Conversations and those who take part in them, as one change. */
export const addConversations = (
  conversations: readonly ChatConversation[],
  areStored = false,
): ChatAction => ({
  type: 'MULTI_DISPATCH',
  payload: [
    { type: 'ADD_CONVERSATION_ACTION', payload: { conversations, areStored } },
    {
      type: 'ADD_USER_ACTION',
      payload: { users: conversations.flatMap(({ participants }) => participants) },
    },
  ],
});

/** Asks the chat service for a conversation; null when it can't be had. */
export function useGetConversationFromNetwork() {
  const sdk = useChatSdk();
  const dispatch = useChatDispatch();

  return useCallback(
    async (conversationId: string, addToState = false): Promise<ChatConversation | null> => {
      const conversation = await sdk?.getConversation(conversationId).catch(logError);
      if (conversation && addToState) dispatch(addConversations([conversation]));
      return conversation ?? null;
    },
    [sdk, dispatch],
  );
}
