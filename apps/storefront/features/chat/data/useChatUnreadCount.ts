import { useChatSdk } from '@chat/state/ChatSdkContext';
import { useChatService } from '@chat/state/ChatServiceContext';
import { useChatDispatch, useChatState } from '@chat/state/ChatStateContext';
import { isAppActive } from '@chat/state/isAppActive';
import { useIsInFront } from '@platform/useIsInFront';
import { useIsShown } from '@platform/useIsShown';
import { useSessionState } from '@storefront/shell/useSessionState';
import { useEffect } from 'react';
import { fetchUnreadCounts } from '../logic/fetchUnreadCounts';

const POLL_MS = 30_000;

const countUnread = (counts: readonly (number | undefined)[]) => counts.filter(count => count).length;

/** The number of conversations with unread messages, refreshed while the main tabs are in front. */
export function useChatUnreadCount(): number {
  const sdk = useChatSdk();
  const service = useChatService();
  const dispatch = useChatDispatch();
  const isInFront = useIsInFront();
  const isShown = useIsShown();
  const { conversations, conversationsMeta } = useChatState();
  const [polled, setPolled] = useSessionState(0);

  useEffect(() => {
    if (!sdk || !service || !isInFront) return;
    const poll = async () => {
      if (!isAppActive()) return;
      const askedAt = Date.now();
      const counts = await fetchUnreadCounts(sdk, service);
      // Ignored when another screen is in front by now, as its conversations may be followed live: the next
      // round leaves those out.
      if (!counts || !isShown() || !isAppActive()) return;
      if (!sdk.getSubscribedConversations().length) setPolled(countUnread(Object.values(counts)));
      dispatch({
        type: 'MULTI_DISPATCH',
        payload: Object.entries(counts).map(([conversationId, count]) => ({
          type: 'SET_UNREAD_COUNT_ACTION',
          payload: { conversationId, count, askedAt },
        })),
      });
    };
    poll();
    const timer = setInterval(poll, POLL_MS);
    return () => clearInterval(timer);
  }, [sdk, service, dispatch, isInFront, isShown, setPolled]);

  if (!Object.keys(conversations).length) return polled;
  return countUnread(Object.values(conversationsMeta).map(({ unreadCount }) => unreadCount));
}
