import type { History } from '@chat/client/ChatProviderAdapter';
import { afterNewest } from '@chat/client/toTimetoken';
import { useCallback } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { logError } from './log';

/** Returns a function that loads the newest messages of conversations from the realtime service. */
export function useFetchRecentMessages() {
  const sdk = useChatSdk();
  return useCallback(
    async (conversationIds: readonly string[], count = 1): Promise<History> => {
      if (!sdk || !conversationIds.length || count < 1) return { conversations: {} };
      return sdk.fetchMessages({ conversationIds, count, startTimetoken: afterNewest() });
    },
    [sdk],
  );
}

/** Returns a function that loads the newest messages of conversations from the phone's storage. */
export function useFetchRecentMessagesFromDb() {
  const service = useChatService();
  return useCallback(
    async (conversationIds: readonly string[], limit = 1): Promise<History> => {
      const found = await Promise.all(
        conversationIds.map(async id => {
          const query = { conversationIds: [id], limit, timestamp: Date.now() };
          const messages = (await service?.findMessages(query).catch(logError)) ?? [];
          return [
            id,
            messages.map(message => ({
              message,
              publisher: message.publisher ?? '',
              timetoken: message.timetoken ?? '',
            })),
          ] as const;
        }),
      );
      return { conversations: Object.fromEntries(found.filter(([, entries]) => entries.length)) };
    },
    [service],
  );
}
