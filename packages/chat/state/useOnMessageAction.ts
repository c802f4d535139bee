import type { MessageActionEvent } from '@chat/client/ChatProviderAdapter';
import { useChatService } from './ChatServiceContext';
import { useChatDispatch } from './ChatStateContext';
import type { ChatAction } from './chatReducer';
import { logError } from './log';
import { useBatches } from './useBatches';

type Queued = Extract<ChatAction, { type: 'ADD_MESSAGE_ACTION' }>['payload'];

/** Returns a function that applies receipts: in batches, as they often arrive in large numbers. */
export function useOnMessageAction() {
  const dispatch = useChatDispatch();
  const service = useChatService();
  const queue = useBatches<Queued>(async actions => {
    dispatch({
      type: 'MULTI_DISPATCH',
      payload: actions.map(payload => ({ type: 'ADD_MESSAGE_ACTION', payload })),
    });
    for (const action of actions) await service?.updateMessageAction(action).catch(logError);
  });

  return ({ conversationId, action }: MessageActionEvent) => {
    const { messageTimetoken: messageTimeToken, type, value, uuid, actionTimetoken } = action;
    queue({ conversationId, messageTimeToken, type, value, uuid, actionTimetoken });
  };
}
