import type { MessageEvent } from '@chat/client/ChatProviderAdapter';
import { useRef } from 'react';
import { ChatEvent } from './ChatEvent';
import { useChatUserId } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch } from './ChatStateContext';
import type { ChatAction } from './chatReducer';
import { logError } from './log';
import { useChatMessageAction } from './useChatMessageAction';

/**
 * Returns a function that adds an arrived message to the chat, confirms it to its sender, and announces it to
 * the app.
 */
export function useOnMessage() {
  const own = useChatUserId();
  const dispatch = useChatDispatch();
  const service = useChatService();
  const addReceipt = useChatMessageAction();
  const announced = useRef(new Set<string>());

  return ({ conversationId, message: sent, publisher, timetoken }: MessageEvent) => {
    const message = { ...sent, publisher, timetoken };
    const isOwn = publisher === own;
    const add: ChatAction = {
      type: 'ADD_CONVERSATION_MESSAGE_ACTION',
      payload: { conversationId, messages: [message] },
    };
    // Counted before it is added, as afterwards it no longer counts as new.
    const count: ChatAction = {
      type: 'INCREMENT_UNREAD_COUNT_ACTION',
      payload: { conversationId, messageId: message.id },
    };
    dispatch({ type: 'MULTI_DISPATCH', payload: isOwn ? [add] : [count, add] });
    if (isOwn) service?.saveConversationLastReadTime(conversationId, message.timestamp).catch(logError);

    addReceipt({ type: 'ack', conversationId, message });
    service?.putMessage({ message, conversationId, unread: !isOwn, publisher, timetoken }).catch(logError);

    // A sender who got no confirmation sends the message again, but it is announced only once.
    if (isOwn || announced.current.has(message.id)) return;
    announced.current.add(message.id);
    ChatEvent.dispatch({
      type: 'newMessage',
      handled: false,
      value: { message, conversationId, publisher },
    });
  };
}
