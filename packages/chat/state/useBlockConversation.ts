import { useCallback } from 'react';
import { useChatConversationDispatch } from './ChatConversationStateContext';
import { useChatSdk } from './ChatSdkContext';
import { useChatDispatch } from './ChatStateContext';

/** Returns a function that blocks or unblocks a conversation; it fails when the chat service does. */
export function useBlockConversation() {
  const sdk = useChatSdk();
  const dispatch = useChatDispatch();
  const dispatchToConversation = useChatConversationDispatch();

  return useCallback(
    async (request: { id: string; blocked: boolean }) => {
      if (!sdk || !request.id) return;
      const result = await sdk.blockConversation(request);
      const { blockedInfo, vendorChannelId } = result;
      dispatchToConversation({ type: 'SET_BLOCKED_INFO', payload: { blockedInfo } });
      dispatch({ type: 'BLOCK_CONVERSATION', payload: { conversationId: vendorChannelId, blockedInfo } });
      return result;
    },
    [sdk, dispatch, dispatchToConversation],
  );
}
