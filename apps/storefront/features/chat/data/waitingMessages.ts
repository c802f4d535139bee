import { randomId } from '@platform/randomId';
import { endsWithSession } from '@storefront/shell/shopperSession';
import type { CustomMessage } from './CustomMessage';

/** Written on the store's pages; the chat takes them from here, oldest first, once it has the conversation. */
export const waitingMessages: { storeId: string; message: CustomMessage }[] = [];

// Nobody sends what another shopper has written.
endsWithSession(() => waitingMessages.splice(0));

export function queueMessage(storeId: string, written: Pick<CustomMessage, 'type' | 'payload'>) {
  const message = { ...written, id: randomId(), timestamp: Date.now() };
  waitingMessages.push({ storeId, message });
  return message;
}
