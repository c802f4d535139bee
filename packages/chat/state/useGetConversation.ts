import type { ChatConversation } from '@chat/client/ChatConversation';
import { useIsShown } from '@platform/useIsShown';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch, useChatState } from './ChatStateContext';
import { logError } from './log';
import { addConversations, useGetConversationFromNetwork } from './useGetConversationFromNetwork';

const timeOf = (conversation: ChatConversation | null | undefined) =>
  Number(conversation?.lastMessageTimestamp) || 0;

/** The conversation from the phone's storage, updated by the chat service. */
export function useGetConversation(conversationId: string) {
  const sdk = useChatSdk();
  const service = useChatService();
  const dispatch = useChatDispatch();
  const held = useChatState().conversations[conversationId] ?? null;
  const fetchFromNetwork = useGetConversationFromNetwork();
  const isShown = useIsShown();
  const [{ loading, error }, setProgress] = useState({ loading: !held, error: null as unknown });
  const newest = useRef<object>(undefined);

  const fetch = useCallback(async () => {
    if (!sdk && !service) return;
    const load = {};
    newest.current = load;
    const isCurrent = () => isShown() && newest.current === load;
    const apply = (conversation: ChatConversation, isStored = false) => {
      setProgress({ loading: false, error: null });
      dispatch(addConversations([conversation], isStored));
    };

    setProgress({ loading: true, error: null });
    const [stored, served] = await Promise.all([
      service
        ?.findConversationById(conversationId)
        .then(found => {
          if (found && isCurrent()) apply(found, true);
          return found;
        })
        .catch(logError),
      fetchFromNetwork(conversationId),
    ]);
    if (!isCurrent()) return;
    if (served) {
      const lastMessageTimestamp = Math.max(timeOf(stored), timeOf(served)) || served.lastMessageTimestamp;
      // Replaces the stored copy as a whole: a field that the service leaves out, such as a block, no longer
      // applies.
      const current = { ...served, lastMessageTimestamp };
      service?.updateConversation(current).catch(logError);
      apply(current);
    } else if (!stored && sdk) {
      setProgress({ loading: false, error: new Error('Conversation not found') });
    }
  }, [sdk, service, conversationId, dispatch, fetchFromNetwork, isShown]);

  // Loads the phone's copy first, and asks the service once there is a client.
  useEffect(() => void fetch(), [fetch]);

  return [held, { loading, error: held ? null : error, fetch }] as const;
}
