import type { BlockedInfo } from '@chat/client/ChatConversation';
import { useChatSdk } from '@chat/state/ChatSdkContext';
import { useChatDispatch } from '@chat/state/ChatStateContext';
import { addConversations } from '@chat/state/useGetConversationFromNetwork';
import { useSendMessage } from '@chat/state/useSendMessage';
import { Logger } from '@storefront/shell/Logger';
import { endsWithSession } from '@storefront/shell/shopperSession';
import { useEffect, useState } from 'react';
import { followWaitingMessages, takeWaitingMessages } from './waitingMessages';

export type { BlockedInfo };

type Found = {
  /** None until it is known; empty when it could not be set up. */
  conversationId?: string;
  /** Only where blocking is offered. */
  blockedInfo?: BlockedInfo;
};
type Options = {
  storeId?: string;
  /** One that the caller has already. */
  conversationId?: string;
  /** Asks the chat service even when the conversation is known. */
  ignoreCache?: boolean;
};

/** Conversations by the ids of their stores. */
const known = new Map<string, string>();
endsWithSession(() => known.clear());

/** Finds, or begins, the shopper's conversation with a store. */
export function useCreateChatConversation({ storeId = '', conversationId, ignoreCache }: Options): Found {
  const sdk = useChatSdk();
  const dispatch = useChatDispatch();
  const [answer, setAnswer] = useState<Found & { storeId: string }>();
  const isKnown = Boolean(conversationId ?? known.get(storeId));

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the answer makes known is no reason to ask again
  useEffect(() => {
    if (!sdk || !storeId || (isKnown && !ignoreCache)) return;
    let isCurrent = true;
    const ask = async (tries: number) => {
      try {
        const conversation = await sdk.createConversation({ uuid: storeId });
        if (!isCurrent) return;
        const { id, chatBlockFeatureEnabled, blockedInfo } = conversation;
        known.set(storeId, id);
        dispatch(addConversations([conversation]));
        sdk.subscribe({ conversationIds: [id] });
        setAnswer({ storeId, conversationId: id, ...(chatBlockFeatureEnabled && { blockedInfo }) });
      } catch (error) {
        if (!isCurrent) return;
        Logger.recordError(error);
        setAnswer({ storeId, conversationId: '' });
        if (tries > 1) ask(tries - 1);
      }
    };
    ask(2);
    return () => {
      isCurrent = false;
    };
  }, [sdk, dispatch, storeId, ignoreCache]);

  const found =
    answer?.storeId === storeId ? answer : { conversationId: conversationId ?? known.get(storeId) };
  useSendWaitingMessages(storeId, found.conversationId);
  return found;
}

function useSendWaitingMessages(storeId: string, conversationId = '') {
  const sdk = useChatSdk();
  const send = useSendMessage(conversationId);

  useEffect(() => {
    if (!sdk || !conversationId) return;
    const sendAll = () => {
      for (const message of takeWaitingMessages(storeId)) send(message);
    };
    sendAll();
    return followWaitingMessages(sendAll);
  }, [sdk, storeId, conversationId, send]);
}
