import { randomId } from '@platform/randomId';
import { endsWithSession } from '@storefront/shell/shopperSession';
import type { CustomMessage } from './CustomMessage';

/** Written on the store's pages, where the conversation may not be known yet. */
export const waitingMessages: { storeId: string; message: CustomMessage }[] = [];

// Nobody sends what another shopper has written.
endsWithSession(() => waitingMessages.splice(0));

const followers = new Set<() => void>();

/** Tells whenever a message begins to wait. Returns the function that ends it. */
export function followWaitingMessages(follower: () => void) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

/** Those for a store, the oldest first; whoever takes them sends them. */
export function takeWaitingMessages(storeId: string) {
  const taken = waitingMessages.filter(waiting => waiting.storeId === storeId);
  for (const waiting of taken) waitingMessages.splice(waitingMessages.indexOf(waiting), 1);
  return taken.map(({ message }) => message);
}

export function queueMessage(storeId: string, written: Pick<CustomMessage, 'type' | 'payload'>) {
  const message = { ...written, id: randomId(), timestamp: Date.now() };
  waitingMessages.push({ storeId, message });
  for (const follower of [...followers]) follower();
  return message;
}
