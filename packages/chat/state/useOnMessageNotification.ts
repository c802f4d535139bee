import { toTimetoken } from '@chat/client/toTimetoken';
import { useEffect } from 'react';
import { ChatEvent, type ChatEventOf } from './ChatEvent';
import { useChatSdk } from './ChatSdkContext';
import { useChatState } from './ChatStateContext';
import { isAppActive } from './isAppActive';
import { logError } from './log';
import { useBatches } from './useBatches';
import { useGetConversationFromNetwork } from './useGetConversationFromNetwork';
import { useLatest } from './useLatest';
import { useOnMessage } from './useOnMessage';

type Notification = ChatEventOf<'messageNotification'>['value'];

/** Adds messages to the chat that a push message has announced. */
export function useOnMessageNotification() {
  const sdk = useChatSdk();
  const state = useLatest(useChatState());
  const takeIn = useOnMessage();
  const fetchConversation = useGetConversationFromNetwork();

  const queue = useBatches<Notification>(notifications => {
    for (const { conversationId, message, publisher, timetoken } of notifications) {
      if (message.timestamp) {
        const event = { conversationId, message, publisher: publisher.uuid };
        takeIn({ ...event, timetoken: timetoken ?? toTimetoken(message.timestamp) });
      }
      if (!state.current.conversations[conversationId]) fetchConversation(conversationId, true);
    }
  });

  useEffect(() => {
    /** In the background: finds the message, and confirms to its sender that it has arrived. */
    async function findAndConfirm({ conversationId, message }: Notification) {
      const history = await sdk?.fetchMessages({
        conversationIds: [conversationId],
        count: 2,
        endTimetoken: toTimetoken(message.timestamp),
      });
      const found = history?.conversations[conversationId]?.find(entry => entry.message.id === message.id);
      if (!found) return;
      const action = { type: 'ack', value: String(Date.now()) };
      sdk?.addMessageAction({ conversationId, messageTimetoken: found.timetoken, action }).catch(logError);
      return found.timetoken;
    }

    return ChatEvent.listen('messageNotification', async event => {
      if (event.handled) return;
      event.handled = true;
      const notification = event.value;
      const { conversationId, message } = notification;
      if (state.current.messages[conversationId]?.get(message.id)) return;
      const timetoken = isAppActive() ? undefined : await findAndConfirm(notification).catch(logError);
      queue(timetoken ? { ...notification, timetoken } : notification);
    });
  }, [sdk, queue, state]);
}
