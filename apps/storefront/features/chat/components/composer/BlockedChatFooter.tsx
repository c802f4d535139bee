import { useChatConversationState } from '@chat/state/ChatConversationStateContext';
import { useChatState } from '@chat/state/ChatStateContext';
import { BlockedInput } from '@chat/views/BlockedInput';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { HEADER_COPIES } from '../../copies';
import { chatBlockDialog } from '../../data/chatBlockDialog';
import { CHAT_EVENTS } from '../../events';
import { checkIsBlockedByCustomer, getChatBlockedData } from '../../logic/blocking';

/** Replaces the text field while the conversation is blocked. */
export function BlockedChatFooter() {
  const { id: conversationId, title } = useChatConversationState().conversation;
  const conversation = useChatState().conversations[conversationId];
  const openDialog = useOpenDialog(chatBlockDialog);
  const isBlocker = checkIsBlockedByCustomer(conversation?.blockedInfo);
  const texts = getChatBlockedData(conversation, isBlocker);
  if (!texts) return null;

  const context = { conversationId };
  const unblock = () => {
    Analytics.clickEvent({ category: CHAT_EVENTS.UNBLOCK, context });
    openDialog({ conversationId, isBlocked: true, personName: title || HEADER_COPIES.SHOP_DEFAULT_NAME });
  };
  const tellUnavailable = () => {
    if (!isBlocker) Analytics.impressionEvent({ category: CHAT_EVENTS.UNAVAILABLE, context });
  };
  return (
    <BlockedInput
      isCurrentUserBlocker={isBlocker}
      {...texts}
      onUnblockPress={unblock}
      onMountCallback={tellUnavailable}
    />
  );
}
