import { type HistoryEntry, ProviderStatus } from '@chat/client/ChatProviderAdapter';
import { afterNewest } from '@chat/client/toTimetoken';
import { useIsShown } from '@platform/useIsShown';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { ChatMessage } from './ChatMessage';
import { useChatSdk, useChatUserId } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch, useChatState } from './ChatStateContext';
import { HeldMessages } from './HeldMessages';
import { logError } from './log';
import { hasMessageAction } from './messages';
import { useChatListener } from './useChatListener';
import { useChatMessageAction } from './useChatMessageAction';
import { useLatest } from './useLatest';

const WAIT_FOR_OTHER = 1000;
const TRY_AGAIN_AFTER = 5000;

export const toMessage = ({ message, publisher, timetoken, actions }: HistoryEntry): ChatMessage => ({
  ...message,
  publisher,
  timetoken,
  actions,
});

/**
 * The days of a conversation, newest first. `fetch(true)` loads the next older page, `fetch()` starts again.
 */
export function useGetMessages(conversationId: string, limit = 15) {
  const sdk = useChatSdk();
  const own = useChatUserId();
  const service = useChatService();
  const dispatch = useChatDispatch();
  const addReceipt = useLatest(useChatMessageAction());
  const isShown = useIsShown();
  const { messageBlocks, messages } = useChatState();
  const held = useLatest(messages[conversationId] ?? HeldMessages.NONE);

  const [{ loading, error }, setProgress] = useState({ loading: true, error: null as unknown });
  /** The time at which the next older page ends. */
  const oldest = useRef<string>(undefined);
  /** Whether all older messages are loaded, as a short list reports its end again and again. */
  const isComplete = useRef(false);
  const isFetching = useRef(false);
  const deferred = useRef<ReturnType<typeof setTimeout>>(undefined);

  const add = useCallback(
    (added: readonly ChatMessage[]) =>
      added.length &&
      dispatch({ type: 'ADD_CONVERSATION_MESSAGE_ACTION', payload: { conversationId, messages: added } }),
    [dispatch, conversationId],
  );

  /** Loads a page, and confirms to the senders that their messages have arrived. */
  const fetchPage = useCallback(
    async (startTimetoken: string) => {
      const history = await sdk?.fetchMessages({
        conversationIds: [conversationId],
        startTimetoken,
        count: limit,
      });
      const page = isShown() ? (history?.conversations[conversationId] ?? []).map(toMessage) : [];
      add(page);
      for (const message of page) {
        addReceipt.current({ type: 'ack', conversationId, message });
        const { publisher = '', timetoken, actions } = message;
        const unread = Boolean(own) && publisher !== own && !hasMessageAction(actions, 'read', own ?? '');
        service?.putMessage({ message, conversationId, unread, publisher, timetoken }).catch(logError);
      }
      return page;
    },
    [sdk, service, own, conversationId, limit, add, addReceipt, isShown],
  );

  const fetch = useCallback(
    async (more = false, isByItself = false) => {
      clearTimeout(deferred.current);
      if (!sdk || !isShown() || (more && isComplete.current)) return;
      // An automatic retry keeps the shown error until it succeeds.
      if (!isByItself) setProgress({ loading: true, error: null });
      if (isFetching.current) {
        deferred.current = setTimeout(() => fetch(more, isByItself), WAIT_FOR_OTHER);
        return;
      }
      isFetching.current = true;
      try {
        if (!more) {
          oldest.current = undefined;
          const query = { conversationIds: [conversationId], timestamp: Date.now(), limit };
          add((await service?.findMessages(query).catch(logError)) ?? []);
        }
        const [first] = await fetchPage(oldest.current ?? afterNewest());
        oldest.current = first?.timetoken ?? oldest.current;
        isComplete.current = !first;
        setProgress({ loading: false, error: null });
      } catch (failure) {
        if (!isShown()) return;
        setProgress({ loading: false, error: failure });
        // Tries again after a while, as the return of the network isn't always reported.
        deferred.current = setTimeout(() => fetch(more, true), TRY_AGAIN_AFTER);
      }
      isFetching.current = false;
    },
    [sdk, service, conversationId, limit, add, fetchPage, isShown],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: later pages are asked for by scrolling
  useEffect(() => {
    fetch();
    return () => clearTimeout(deferred.current);
  }, [sdk, dispatch, conversationId]);

  /** The messages from before the connection was lost; kept until the missed ones are loaded. */
  const known = useRef<HeldMessages>(undefined);
  const lastRound = useRef(0);
  const nextRound = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(nextRound.current), []);

  /** Loads missed messages from the history, as the realtime service only remembers the latest ones. */
  const catchUp = async () => {
    if (!oldest.current && !isComplete.current) {
      // The request for the first page failed without a connection.
      if (!isFetching.current) fetch();
      return;
    }
    clearTimeout(nextRound.current);
    known.current ??= held.current;
    const before = known.current;
    lastRound.current += 1;
    const round = lastRound.current;
    try {
      let start: string | undefined = afterNewest();
      while (start) {
        const [first] = await fetchPage(start);
        start = first?.timetoken;
        // A known message means that all older ones are there. The user's own don't count, as they may have
        // been written offline.
        const wasThere = first && first.publisher !== own && before.get(first.id);
        if (wasThere || (start && oldest.current && start <= oldest.current)) break;
      }
      if (round === lastRound.current) known.current = undefined;
    } catch (failure) {
      logError(failure);
      if (isShown() && round === lastRound.current) {
        nextRound.current = setTimeout(() => latestCatchUp.current(), TRY_AGAIN_AFTER);
      }
    }
  };
  const latestCatchUp = useLatest(catchUp);
  useChatListener({
    status({ status }) {
      const isBack =
        status === ProviderStatus.ConnectedCategory || status === ProviderStatus.ReconnectedCategory;
      if (isBack) catchUp();
    },
  });

  const block = messageBlocks[conversationId];
  const sections = useMemo(
    () => (block?.messageSectionSortedList ?? []).flatMap(key => block?.messageSections[key] ?? []),
    [block],
  );
  return [sections, { loading, error, fetch }] as const;
}
