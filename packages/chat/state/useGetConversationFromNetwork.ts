import type { ChatConversation } from '@chat/client/ChatConversation';
import { useCallback } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { useChatDispatch } from './ChatStateContext';
import type { ChatAction } from './chatReducer';
import { logError } from './log';

/** One action that adds conversations and their participants. */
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

/** Returns a function that loads a conversation from the chat service; null if that fails. */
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
