import { toTimetoken } from '@chat/client/toTimetoken';
import { useCallback } from 'react';
import type { MessagePayload, PreparedMessage } from './ChatMessage';
import { useChatSdk } from './ChatSdkContext';
import { useChatDispatch } from './ChatStateContext';

export type SendResult = { conversationId: string; message: PreparedMessage } | undefined;
export type SendMessage = (message: string | PreparedMessage) => SendResult;

/**
 * Returns a function that sends a text or a prepared message, which shows in the conversation at once. It
 * returns undefined when there was nothing to send.
 */
export function useSendMessage(conversationId: string): SendMessage {
  const sdk = useChatSdk();
  const dispatch = useChatDispatch();

  return useCallback(
    input => {
      if (!sdk) return;
      let message = input;
      if (typeof message === 'string') {
        const text = message.trim();
        if (!text) return;
        message = sdk.prepareMessage({ type: 'text', payload: { text } });
      }
      sdk.sendMessage({ conversationId, message });
      const held = { ...message, publisher: sdk.getUUID(), timetoken: toTimetoken(message.timestamp) };
      dispatch({ type: 'ADD_CONVERSATION_MESSAGE_ACTION', payload: { conversationId, messages: [held] } });
      return { conversationId, message };
    },
    [sdk, dispatch, conversationId],
  );
}

function useSendPayload<Payload extends MessagePayload>(type: string, conversationId: string) {
  const sdk = useChatSdk();
  const send = useSendMessage(conversationId);
  return useCallback(
    (payload: Payload): SendResult => (sdk ? send(sdk.prepareMessage({ type, payload })) : undefined),
    [sdk, send, type],
  );
}

/** Media ids; `multiple` lists all pictures of one message. */
type ImagePayload = { full: string; thumbnail?: string; multiple?: readonly string[] };
type VideoPayload = { video: string; thumbnail?: string };

export const useSendImageMessage = (conversationId: string) =>
  useSendPayload<ImagePayload>('image', conversationId);
export const useSendVideoMessage = (conversationId: string) =>
  useSendPayload<VideoPayload>('video', conversationId);
