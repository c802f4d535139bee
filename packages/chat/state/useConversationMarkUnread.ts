import { afterInteractions } from '@platform/afterInteractions';
import { useIsInFront } from '@platform/useIsInFront';
import { useEffect, useEffectEvent } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch } from './ChatStateContext';
import { isAppActive } from './isAppActive';
import { logError } from './log';
import { useEvery } from './useEvery';

const SAVE_EVERY = 15_000;

/** Marks a conversation as read while the component is mounted. */
export function useConversationMarkUnread(conversationId: string, poll = true) {
  const sdk = useChatSdk();
  const service = useChatService();
  const dispatch = useChatDispatch();
  const isInFront = useIsInFront();

  const save = useEffectEvent(() => {
    if (!isAppActive()) return;
    sdk?.setConversationLastReadTime(conversationId).catch(logError);
    service?.saveConversationLastReadTime(conversationId).catch(logError);
  });

  const open = useEffectEvent(() => {
    dispatch({
      type: 'MULTI_DISPATCH',
      payload: [
        { type: 'SET_UNREAD_COUNT_ACTION', payload: { conversationId, count: 0 } },
        {
          type: 'SET_CONVERSATION_LAST_READ_ACTION',
          payload: { conversationId, timestamp: Date.now() },
        },
      ],
    });
    if (isInFront) save();
  });

  useEffect(() => afterInteractions(() => open()), []);
  // Saved in the cleanup, so that the screen that comes to the front counts correctly.
  useEffect(() => (isInFront ? () => save() : undefined), [isInFront]);

  useEvery(poll && isInFront ? SAVE_EVERY : 0, save);
}
