import { toTimetoken } from '@chat/client/toTimetoken';
import { useEffect } from 'react';
import { useChatSdk } from './ChatSdkContext';
import { useChatDispatch } from './ChatStateContext';
import { useChatListener } from './useChatListener';
import { useOnMessage } from './useOnMessage';
import { useOnMessageAction } from './useOnMessageAction';
import { useOnTypingSignal } from './useOnTypingSignal';

/** Applies the realtime service's events to the chat's state. */
export function useChatStateHandler() {
  const sdk = useChatSdk();
  const dispatch = useChatDispatch();

  useChatListener({
    signal: useOnTypingSignal(),
    message: useOnMessage(),
    presence: ({ conversationId, action }) =>
      dispatch({
        type: 'SET_INDICATOR_ACTION',
        payload: { conversationId, indicators: { online: action === 'join' } },
      }),
    messageAction: useOnMessageAction(),
  });

  useEffect(() => {
    if (!sdk) return;
    // Messages that were still unsent when an earlier run of the app ended.
    for (const { conversationId, message } of sdk.getUnsentMessages()) {
      const held = { ...message, publisher: sdk.getUUID(), timetoken: toTimetoken(message.timestamp) };
      dispatch({ type: 'ADD_CONVERSATION_MESSAGE_ACTION', payload: { conversationId, messages: [held] } });
    }
    return sdk.onMessageFailed(({ conversationId, message }) =>
      dispatch({
        type: 'SET_MESSAGE_FAILED_ACTION',
        payload: { conversationId, messageId: message.id },
      }),
    );
  }, [sdk, dispatch]);
}
