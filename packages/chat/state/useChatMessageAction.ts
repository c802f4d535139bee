import { useCallback } from 'react';
import type { ChatMessage } from './ChatMessage';
import { useChatSdk, useChatUserId } from './ChatSdkContext';
import { logError } from './log';
import { hasMessageAction } from './messages';

type Receipt = { type: string; value?: string; conversationId: string; message: ChatMessage };

/**
 * Returns a function that adds a receipt to another participant's message, once. It returns whether it did.
 */
export function useChatMessageAction() {
  const sdk = useChatSdk();
  const own = useChatUserId();

  return useCallback(
    ({ type, value = String(Date.now()), conversationId, message }: Receipt) => {
      if (!sdk || message.publisher === own) return false;
      if (own && hasMessageAction(message.actions, type, own)) return false;
      const messageTimetoken = String(message.timetoken);
      sdk.addMessageAction({ conversationId, messageTimetoken, action: { type, value } }).catch(logError);
      return true;
    },
    [sdk, own],
  );
}

const gotFromOthers = (type: string, { actions, publisher = '' }: ChatMessage) =>
  hasMessageAction(actions, type, publisher, false);

export const useIsMessageSent = (_message: ChatMessage) => true;
export const useIsMessageReceived = (message: ChatMessage) => gotFromOthers('ack', message);
export const useIsMessageRead = (message: ChatMessage) => gotFromOthers('read', message);
