import { toTimetoken } from '@chat/client/toTimetoken';
import { useIsInFront } from '@platform/useIsInFront';
import { useIsShown } from '@platform/useIsShown';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch } from './ChatStateContext';
import { isAppActive } from './isAppActive';
import { logError } from './log';
import { useEvery } from './useEvery';

const ASK_AGAIN_AFTER = 15_000;

/** When each conversation's count was last requested, by any component. */
const askedAt = new Map<string, number>();

/** Loads the unread counts that the phone has stored. */
export function useFetchConversationUnreadCountFromDb() {
  const service = useChatService();
  return useCallback(
    async (conversationIds: readonly string[]): Promise<Record<string, number>> => {
      if (!service) return {};
      const counts = await Promise.all(
        conversationIds.map(async id => [id, (await service.getUnreadMessageCount(id).catch(logError)) ?? 0]),
      );
      return Object.fromEntries(counts);
    },
    [service],
  );
}

/**
 * Keeps the unread counts of conversations up to date that were read on this phone before. Each new list
 * causes a request, even with the same ids, as there may be new messages.
 */
export function useFetchConversationUnreadCount(conversationIds: readonly string[], poll = false) {
  const sdk = useChatSdk();
  const service = useChatService();
  const dispatch = useChatDispatch();
  const readStored = useFetchConversationUnreadCountFromDb();
  const isShown = useIsShown();
  const isInFront = useIsInFront();
  const later = useRef<ReturnType<typeof setTimeout>>(undefined);

  const ask = useEffectEvent(async () => {
    if (!isAppActive() || !sdk || !isInFront) return;
    const now = Date.now();
    // Waits if the last request was a moment ago, and then asks again, as the counts may have changed.
    const lastAsked = Math.max(0, ...conversationIds.map(id => askedAt.get(id) ?? 0));
    clearTimeout(later.current);
    if (lastAsked + ASK_AGAIN_AFTER >= now) {
      later.current = setTimeout(() => ask(), lastAsked + ASK_AGAIN_AFTER + 1 - now);
    }
    const due = conversationIds.filter(id => (askedAt.get(id) ?? 0) + ASK_AGAIN_AFTER < now);
    if (!due.length) return;
    const lastRead = (await service?.getConversationLastReadTime(due).catch(logError)) ?? {};
    const timetokens = Object.fromEntries(
      due.flatMap(id => (lastRead[id] ? [[id, toTimetoken(lastRead[id])]] : [])),
    );
    // Another component may have made the request meanwhile.
    const ids = Object.keys(timetokens).filter(id => (askedAt.get(id) ?? 0) + ASK_AGAIN_AFTER < now);
    if (!ids.length) return;
    for (const id of ids) askedAt.set(id, now);

    const counts = await sdk.fetchUnreadMessagesCount(ids, timetokens).catch(logError);
    if (!counts) return;
    const missing = ids.filter(id => counts[id] === undefined);
    const stored = missing.length ? await readStored(missing) : {};
    if (!isShown() || !isAppActive()) return;
    dispatch({
      type: 'MULTI_DISPATCH',
      payload: ids.map(conversationId => ({
        type: 'SET_UNREAD_COUNT_ACTION',
        payload: {
          conversationId,
          count: counts[conversationId] ?? stored[conversationId] ?? 0,
          askedAt: now,
        },
      })),
    });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may make another answer possible
  useEffect(() => void ask(), [conversationIds, sdk, service, isInFront]);
  useEffect(() => () => clearTimeout(later.current), []);
  useEvery(poll ? ASK_AGAIN_AFTER : 0, ask);
}
