import type { ChatListener, MessageEvent } from '@chat/client/ChatProviderAdapter';
import { useEffect, useEffectEvent } from 'react';
import { useChatSdk, useChatUserId } from './ChatSdkContext';

/**
 * Listens to the realtime service while mounted. In the background there are no events, as the connection is
 * closed.
 */
export function useChatListener(listener: ChatListener) {
  const sdk = useChatSdk();
  const status = useEffectEvent<NonNullable<ChatListener['status']>>(event => listener.status?.(event));
  const message = useEffectEvent<NonNullable<ChatListener['message']>>(event => listener.message?.(event));
  const signal = useEffectEvent<NonNullable<ChatListener['signal']>>(event => listener.signal?.(event));
  const presence = useEffectEvent<NonNullable<ChatListener['presence']>>(event => listener.presence?.(event));
  const messageAction = useEffectEvent<NonNullable<ChatListener['messageAction']>>(event =>
    listener.messageAction?.(event),
  );

  useEffect(
    () =>
      sdk?.addListener({
        status: event => status(event),
        message: event => message(event),
        signal: event => signal(event),
        presence: event => presence(event),
        messageAction: event => messageAction(event),
      }),
    [sdk],
  );
}

/** Calls `handler` with each message from other participants. */
export function useChatMessageListener(handler: (event: MessageEvent) => void) {
  const own = useChatUserId();
  useChatListener({
    message: event => {
      if (!own || event.publisher !== own) handler(event);
    },
  });
}
