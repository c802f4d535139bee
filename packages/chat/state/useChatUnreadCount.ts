import { useIsShown } from '@platform/useIsShown';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useChatService } from './ChatServiceContext';
import { useChatState } from './ChatStateContext';
import { isAppActive } from './isAppActive';
import { logError } from './log';
import { useEvery } from './useEvery';

const READ_EVERY = 2000;

let stored = { count: 0, timestamp: 0 };

export const useConversationMessageUnreadCount = (conversationId: string): number =>
  useChatState().conversationsMeta[conversationId]?.unreadCount ?? 0;

export const useConversationLastReadTime = (conversationId: string): number | null =>
  useChatState().conversationsMeta[conversationId]?.lastReadTimestamp ?? null;

/** The number of unread messages; before conversations are loaded, the number that the phone has stored. */
export function useChatUnreadCount(poll = true): number {
  const { conversations, conversationsMeta } = useChatState();
  const service = useChatService();
  const isShown = useIsShown();
  const isReading = useRef(false);
  const [count, setCount] = useState(0);
  const hasConversations = Object.keys(conversations).length > 0;

  const read = useEffectEvent(async () => {
    if (!service || !isAppActive() || isReading.current) return;
    isReading.current = true;
    if (Date.now() - stored.timestamp >= READ_EVERY) {
      const found = await service.getUnreadMessageCount().catch(logError);
      if (found !== undefined) stored = { count: found, timestamp: Date.now() };
    }
    isReading.current = false;
    if (isShown()) setCount(stored.count);
  });

  useEffect(() => {
    if (!hasConversations) read();
  }, [hasConversations]);
  useEvery(poll && service && !hasConversations ? READ_EVERY : 0, read);

  if (!hasConversations) return count;
  return Object.values(conversationsMeta).reduce((sum, { unreadCount = 0 }) => sum + unreadCount, 0);
}
