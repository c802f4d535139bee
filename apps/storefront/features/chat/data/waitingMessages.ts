import { randomId } from '@platform/randomId';
import { endsWithSession } from '@storefront/shell/shopperSession';
import type { CustomMessage } from './CustomMessage';

export type WaitingMessage = {
  storeId: string;
  message: CustomMessage;
  /** Told once the chat has it. */
  onSent?: (message: CustomMessage) => void;
};

/** Written on the store's pages; `WaitingMessages` hands them to the chat, the oldest first. */
export const waitingMessages: WaitingMessage[] = [];

const followers = new Set<() => void>();

function tellFollowers() {
  for (const follower of [...followers]) follower();
}

/** Tells whenever a message joins or leaves. Returns the function that ends it. */
export function followWaitingMessages(follower: () => void) {
  followers.add(follower);
  return () => void followers.delete(follower);
}

// Nobody sends what another shopper has written.
endsWithSession(() => {
  waitingMessages.splice(0);
  tellFollowers();
});

export function queueMessage(
  storeId: string,
  written: Pick<CustomMessage, 'type' | 'payload'>,
  onSent?: WaitingMessage['onSent'],
) {
  const message = { ...written, id: randomId(), timestamp: Date.now() };
  waitingMessages.push({ storeId, message, onSent });
  tellFollowers();
}

/** False for one that has left already. */
export function removeWaitingMessage(id: string) {
  const at = waitingMessages.findIndex(({ message }) => message.id === id);
  if (at < 0) return false;
  waitingMessages.splice(at, 1);
  tellFollowers();
  return true;
}
