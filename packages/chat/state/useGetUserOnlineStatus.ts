import { useIsShown } from '@platform/useIsShown';
import { useCallback } from 'react';
import { useChatSdk, useChatUserId } from './ChatSdkContext';
import { useChatDispatch, useChatState } from './ChatStateContext';
import type { ChatAction } from './chatReducer';
import { isAppActive } from './isAppActive';
import { useLatest } from './useLatest';

const ASK_AGAIN_AFTER = 20_000;
const MOST_AT_ONCE = 20;
/** In ms; a participant who is online confirms that every minute. */
const LASTS = 60_000;

/** When each conversation's participants were last asked about, by any component. */
const askedAt = new Map<string, number>();

/**
 * Returns a function that asks whether the other participants are online; it fails when the realtime service
 * does.
 */
export function useGetUserOnlineStatus() {
  const sdk = useChatSdk();
  const own = useLatest(useChatUserId());
  const { conversations } = useChatState();
  const held = useLatest(conversations);
  const dispatch = useChatDispatch();
  const isShown = useIsShown();

  return useCallback(
    async (ids: string | readonly string[]) => {
      const now = Date.now();
      const due = [ids]
        .flat()
        .filter(id => (askedAt.get(id) ?? 0) + ASK_AGAIN_AFTER < now)
        .slice(0, MOST_AT_ONCE);
      if (!due.length || !isAppActive()) return;
      for (const id of due) askedAt.set(id, now);

      const uuids = due.flatMap(
        id => held.current[id]?.participants.find(one => one.id !== own.current)?.id ?? [],
      );
      const users = await sdk?.getOnlineUsers({ uuids });
      if (!users || !isShown() || !isAppActive()) return;
      const changes = Object.entries(users)
        .filter(([userId]) => userId !== own.current)
        .map(
          ([userId, { online, time = 0 }]): ChatAction => ({
            type: 'SET_USER_ONLINE_ACTION',
            payload: { userId, online: Boolean(online) && Date.now() - time < LASTS, lastSeenAt: time },
          }),
        );
      if (changes.length) dispatch({ type: 'MULTI_DISPATCH', payload: changes });
    },
    [sdk, dispatch, isShown, own, held],
  );
}
