import type { MessageEvent } from '@chat/client/ChatProviderAdapter';
import { useRef } from 'react';
import { ChatEvent } from './ChatEvent';
import { useChatUserId } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch } from './ChatStateContext';
import type { ChatAction } from './chatReducer';
import { logError } from './log';
import { useChatMessageAction } from './useChatMessageAction';

/** Takes a message that has arrived into the chat, and tells its sender and the app of it. */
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
    // Counted first: it is new only until it is held.
    const count: ChatAction = {
      type: 'INCREMENT_UNREAD_COUNT_ACTION',
      payload: { conversationId, messageId: message.id },
    };
    dispatch({ type: 'MULTI_DISPATCH', payload: isOwn ? [add] : [count, add] });
    if (isOwn) service?.saveConversationLastReadTime(conversationId, message.timestamp).catch(logError);

    addReceipt({ type: 'ack', conversationId, message });
    service?.putMessage({ message, conversationId, unread: !isOwn, publisher, timetoken }).catch(logError);

    // A sender who didn't hear that it had got through sends it again.
    if (isOwn || announced.current.has(message.id)) return;
    announced.current.add(message.id);
    ChatEvent.dispatch({
      type: 'newMessage',
      handled: false,
      value: { message, conversationId, publisher },
    });
  };
}
