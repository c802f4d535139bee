import { createListeners } from '@platform/createListeners';
import { randomId } from '@platform/randomId';
import { endsWithSession } from '@storefront/shell/shopperSession';
import type { CustomMessage } from './CustomMessage';

export type WaitingMessage = {
  storeId: string;
  message: CustomMessage;
  /** Called once the chat has the message. */
  onSent?: (message: CustomMessage) => void;
};

/**
 * Messages that were written on the store's pages, the oldest first; `WaitingMessages` passes them to the
 * chat.
 */
export const waitingMessages: WaitingMessage[] = [];

const { subscribe, tell } = createListeners();

/** Calls `follower` whenever a message is added or removed. Returns the function that stops it. */
export const followWaitingMessages = subscribe;

// A new shopper must not send the last one's messages.
endsWithSession(() => {
  waitingMessages.splice(0);
  tell();
});

export function queueMessage(
  storeId: string,
  written: Pick<CustomMessage, 'type' | 'payload'>,
  onSent?: WaitingMessage['onSent'],
) {
  const message = { ...written, id: randomId(), timestamp: Date.now() };
  waitingMessages.push({ storeId, message, onSent });
  tell();
}

/** False when the message has already been removed. */
export function removeWaitingMessage(id: string) {
  const at = waitingMessages.findIndex(({ message }) => message.id === id);
  if (at < 0) return false;
  waitingMessages.splice(at, 1);
  tell();
  return true;
}
