import type { BlockedInfo, ChatConversation } from '@chat/client/ChatConversation';
import type { ChatSdk } from '@chat/client/ChatSdk';
import { useChatSdk, useChatUserId } from '@chat/state/ChatSdkContext';
import { useChatDispatch, useChatState } from '@chat/state/ChatStateContext';
import { addConversations } from '@chat/state/useGetConversationFromNetwork';
import { Logger } from '@storefront/shell/Logger';
import { useEffect, useState } from 'react';

export type { BlockedInfo };

type Found = {
  /** Undefined until it is known; empty when it couldn't be created. */
  conversationId?: string;
  /** Only set where blocking is offered. */
  blockedInfo?: BlockedInfo;
};
type Options = {
  storeId?: string;
  /** The conversation's id, if the caller already has it. */
  conversationId?: string;
  /** Asks the chat service even when the conversation is known. */
  ignoreCache?: boolean;
};

const running = new Map<string, Promise<ChatConversation>>();

/** Callers share a request that is under way. */
function askFor(sdk: ChatSdk, own: string, storeId: string) {
  const key = `${own} ${storeId}`;
  const request =
    running.get(key) ?? sdk.createConversation({ uuid: storeId }).finally(() => running.delete(key));
  running.set(key, request);
  return request;
}

/**
 * Finds or creates the shopper's conversation with a store. Conversations in the chat's state are reused, but
 * not a guest's after a login.
 */
export function useCreateChatConversation({
  storeId = '',
  conversationId: given,
  ignoreCache,
}: Options): Found {
  const sdk = useChatSdk();
  const own = useChatUserId() ?? '';
  const dispatch = useChatDispatch();
  const { conversations } = useChatState();
  const [answer, setAnswer] = useState({ storeId: '', own: '', id: '' });

  const isAnswered = answer.storeId === storeId && answer.own === own;
  const held = Object.values(conversations).find(
    ({ meta, participants }) => meta?.storeId === storeId && participants.some(({ id }) => id === own),
  );
  const conversationId = given ?? ((isAnswered && answer.id) || held?.id || (isAnswered ? '' : undefined));

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the answer makes known is no reason to ask again
  useEffect(() => {
    if (!sdk || !own || !storeId || (conversationId && !ignoreCache)) return;
    let isCurrent = true;
    const ask = async (tries: number) => {
      try {
        const conversation = await askFor(sdk, own, storeId);
        if (!isCurrent) return;
        dispatch(addConversations([conversation]));
        sdk.subscribe({ conversationIds: [conversation.id] });
        setAnswer({ storeId, own, id: conversation.id });
      } catch (error) {
        if (!isCurrent) return;
        Logger.recordError(error);
        if (tries > 1) ask(tries - 1);
        else setAnswer({ storeId, own, id: '' });
      }
    };
    ask(2);
    return () => {
      isCurrent = false;
    };
  }, [sdk, own, dispatch, storeId, given, ignoreCache]);

  const { chatBlockFeatureEnabled, blockedInfo } = conversations[conversationId ?? ''] ?? {};
  return { conversationId, blockedInfo: chatBlockFeatureEnabled ? blockedInfo : undefined };
}
