import type { History } from '@chat/client/ChatProviderAdapter';
import { afterInteractions } from '@platform/afterInteractions';
import { useIsInFront } from '@platform/useIsInFront';
import { useIsShown } from '@platform/useIsShown';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch, useChatState } from './ChatStateContext';
import type { ChatAction } from './chatReducer';
import { isAppActive } from './isAppActive';
import { logError } from './log';
import { useFetchRecentMessages, useFetchRecentMessagesFromDb } from './useFetchRecentMessages';
import { addConversations } from './useGetConversationFromNetwork';
import { toMessage } from './useGetMessages';
import { useLatest } from './useLatest';

const PAGE = 15;
const RELOADED = 5;
const RELOAD_EVERY = 15_000;
const CHECK_EVERY = 7500;
/** Limited, as the ids are part of the request's address. */
const MOST_AT_ONCE = 100;

/** Returns a function that loads a page of conversations, each with its newest message. */
function useLoadPage() {
  const sdk = useChatSdk();
  const dispatch = useChatDispatch();
  const state = useLatest(useChatState());
  const isShown = useIsShown();
  const fetchRecent = useFetchRecentMessages();
  const fetchStored = useFetchRecentMessagesFromDb();

  const addMessages = useCallback(
    ({ conversations }: History) => {
      const changes = Object.entries(conversations)
        .filter(([, entries]) => entries.length)
        .map(
          ([conversationId, entries]): ChatAction => ({
            type: 'ADD_CONVERSATION_MESSAGE_ACTION',
            payload: { conversationId, messages: entries.map(toMessage) },
          }),
        );
      if (changes.length && isShown()) dispatch({ type: 'MULTI_DISPATCH', payload: changes });
    },
    [dispatch, isShown],
  );

  return useCallback(
    async (limit: number, nextPage?: string) => {
      const page = await sdk?.listConversations({ nextPage, limit });
      if (!page || !isShown()) return;
      dispatch(addConversations(page.conversations));
      const { conversations, messages } = state.current;
      // Includes conversations of earlier pages whose newest messages couldn't be loaded.
      const missing = Object.keys(conversations).filter(id => !messages[id]);
      const ids = [...new Set([...page.conversations.map(({ id }) => id), ...missing])].slice(
        0,
        MOST_AT_ONCE,
      );
      await Promise.all([fetchStored, fetchRecent].map(ask => ask(ids).then(addMessages).catch(logError)));
      return page;
    },
    [sdk, dispatch, state, isShown, fetchStored, fetchRecent, addMessages],
  );
}

/** All conversations that are loaded. `fetch()` loads the first page, `fetch(true)` the next one. */
export function useFetchConversations(storeId?: string) {
  const sdk = useChatSdk();
  const service = useChatService();
  const dispatch = useChatDispatch();
  const isShown = useIsShown();
  const loadPage = useLoadPage();
  const { conversations } = useChatState();
  const [{ loading, error }, setProgress] = useState({ loading: true, error: null as unknown });
  /** The `dispatch` for which a page is being loaded; it changes with the user. */
  const underWay = useRef<unknown>(undefined);
  /** Undefined before the first page has loaded; without a `page` after the last one. */
  const next = useRef<{ page?: string }>(undefined);

  const fetch = useCallback(
    async (more = false) => {
      if (!sdk || underWay.current === dispatch || !isShown()) return;
      // Until the first page has loaded, a request for more loads that page.
      const nextPage = more ? next.current?.page : undefined;
      if (more && next.current && !nextPage) return;
      underWay.current = dispatch;
      setProgress({ loading: true, error: null });
      let failure: unknown = null;
      try {
        if (!nextPage) {
          const stored = await service?.findConversations({ storeId, limit: PAGE }).catch(logError);
          if (stored?.length && isShown()) dispatch(addConversations(stored, true));
        }
        const page = await loadPage(PAGE, nextPage);
        if (underWay.current === dispatch) next.current = { page: page?.nextPage };
      } catch (error) {
        logError(error);
        failure = error;
      }
      if (underWay.current !== dispatch) return;
      underWay.current = undefined;
      setProgress({ loading: false, error: failure });
    },
    [sdk, service, storeId, dispatch, loadPage, isShown],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each user, as soon as there is a client
  useEffect(() => void fetch(), [sdk, dispatch]);

  const held = useMemo(() => Object.values(conversations), [conversations]);
  return [held, { loading, error, fetch }] as const;
}

/** Keeps the newest conversations up to date while their screen is in front. */
export function useFetchRecentConversations() {
  const loadPage = useLatest(useLoadPage());
  const isInFront = useIsInFront();
  const loadedAt = useRef(Date.now());

  useEffect(() => {
    if (!isInFront) return;
    const check = () => {
      if (!isAppActive() || Date.now() <= loadedAt.current + RELOAD_EVERY) return;
      loadedAt.current = Date.now();
      loadPage.current(RELOADED).catch(logError);
    };
    const callOff = afterInteractions(check);
    const timer = setInterval(check, CHECK_EVERY);
    return () => {
      callOff();
      clearInterval(timer);
    };
  }, [isInFront, loadPage]);
}
