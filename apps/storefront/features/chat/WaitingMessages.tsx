import type { PreparedMessage } from '@chat/state/ChatMessage';
import { useSendMessage } from '@chat/state/useSendMessage';
import { startChat } from '@storefront/shell/chat/ChatProvider';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useEffect, useEffectEvent, useReducer } from 'react';
import { WAITING_COPIES } from './copies';
import { chatBlockedNotice } from './data/chatBlockedNotice';
import { useCreateChatConversation } from './data/useCreateChatConversation';
import {
  followWaitingMessages,
  removeWaitingMessage,
  type WaitingMessage,
  waitingMessages,
} from './data/waitingMessages';

const countUp = (count: number) => count + 1;

/**
 * Passes messages that were written on the store's pages to the chat, whichever page the shopper is on by
 * then.
 */
export function WaitingMessages() {
  const [, drawAnew] = useReducer(countUp, 0);
  useEffect(() => followWaitingMessages(drawAnew), []);

  // Only one message of each store at a time, so that they arrive in order.
  const stores = new Set<string>();
  const next = waitingMessages.filter(({ storeId }) => !stores.has(storeId) && stores.add(storeId));
  return next.map(waiting => <Delivery key={waiting.message.id} {...waiting} />);
}

const TRY_AGAIN_AFTER = 5000;
const LATE_AFTER = 6000;
/** In ms; long enough to read its two sentences. */
const LATE_STAYS = 5000;

function Delivery(waiting: WaitingMessage) {
  const [attempt, tryAgain] = useReducer(countUp, 0);
  const [showToast] = useToast();
  const tellLate = useEffectEvent(() => showToast(WAITING_COPIES.late, LATE_STAYS));

  useEffect(() => {
    startChat();
    const timer = setTimeout(() => tellLate(), LATE_AFTER);
    return () => clearTimeout(timer);
  }, []);
  return <Attempt key={attempt} {...waiting} tryAgain={tryAgain} />;
}

function Attempt({ storeId, message, onSent, tryAgain }: WaitingMessage & { tryAgain: () => void }) {
  const { conversationId, blockedInfo } = useCreateChatConversation({ storeId });
  const send = useSendMessage(conversationId ?? '');
  const showBlocked = useOpenDialog(chatBlockedNotice);

  const deliver = useEffectEvent(() => {
    // Even a blocked seller must learn of a return.
    if (blockedInfo?.blockedBy?.length && message.type !== 'returnOrder') {
      if (removeWaitingMessage(message.id)) showBlocked({ blockedInfo });
    } else if (send(message as PreparedMessage) && removeWaitingMessage(message.id)) onSent?.(message);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: `send` changes with the chat's client, which may come later
  useEffect(() => {
    if (conversationId) return deliver();
    if (conversationId !== '') return;
    const timer = setTimeout(tryAgain, TRY_AGAIN_AFTER);
    return () => clearTimeout(timer);
  }, [conversationId, send, tryAgain]);

  return null;
}
