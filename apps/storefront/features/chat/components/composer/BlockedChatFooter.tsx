import { useChatConversationState } from '@chat/state/ChatConversationStateContext';
import { useChatState } from '@chat/state/ChatStateContext';
import { BlockedInput } from '@chat/views/BlockedInput';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useChatBlockyModalHandler } from '../../data/useChatBlockyModalHandler';
import { CHAT_EVENTS } from '../../events';
import { checkIsBlockedByCustomer, getChatBlockedData } from '../../logic/blocking';

/** Stands in the field's place while the conversation is blocked. */
export function BlockedChatFooter() {
  const { id: conversationId } = useChatConversationState().conversation;
  const conversation = useChatState().conversations[conversationId];
  const { modalViewHandler: openDialog } = useChatBlockyModalHandler();
  const isBlocker = checkIsBlockedByCustomer(conversation?.blockedInfo);
  const texts = getChatBlockedData(conversation, isBlocker);
  if (!texts) return null;

  const context = { conversationId };
  const unblock = () => {
    Analytics.clickEvent({ category: CHAT_EVENTS.UNBLOCK, context });
    openDialog(true);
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
