import { useEffect, useEffectEvent } from 'react';
import { ChatEvent, type ChatEventOf } from './ChatEvent';
import { useChatSdk } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch } from './ChatStateContext';
import { isAppActive } from './isAppActive';
import { logError } from './log';

/** Marks a conversation as read when the shopper answers it from outside of the app. */
export function useOnMessageReply() {
  const sdk = useChatSdk();
  const service = useChatService();
  const dispatch = useChatDispatch();

  const markRead = useEffectEvent(async (event: ChatEventOf<'reply'>) => {
    if (event.handled || !isAppActive() || !sdk || !service) return;
    event.handled = true;
    const { conversationId, messageId, messageTimestamp } = event.value;
    if (messageId) service.updateMessageReadState(messageId, true).catch(logError);
    try {
      const { [conversationId]: lastRead } = await service.getConversationLastReadTime(conversationId);
      if (messageTimestamp && (lastRead ?? 0) < messageTimestamp) {
        await service.saveConversationLastReadTime(conversationId, messageTimestamp);
        await sdk.setConversationLastReadTime(conversationId);
      }
    } catch (error) {
      logError(error);
    }
    dispatch({ type: 'SET_UNREAD_COUNT_ACTION', payload: { conversationId, count: 0 } });
  });

  useEffect(() => ChatEvent.listen('reply', event => void markRead(event)), []);
}
