import { CustomMessageTypes } from '@chat/state/ChatMessage';
import { useCreateChatConversation } from '@storefront/features/chat/data/useCreateChatConversation';
import { queueMessage } from '@storefront/features/chat/data/waitingMessages';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ENQUIRE_HALF_CARD_EVENT_CATEGORY } from '@storefront/shell/constants/common';

type Enquiry = { text: string; imageUrl: string };

/** Writes to a store about one of its pictures. */
export function useEnquiryChat(storeId: string) {
  const { conversationId, blockedInfo } = useCreateChatConversation({ storeId, ignoreCache: true });

  /** Whether the question is on its way. */
  const sendEnquiryMessage = (enquiry: Enquiry) => {
    const hasFailed = conversationId === '';
    if (hasFailed) return false;
    const { id } = queueMessage(storeId, {
      type: CustomMessageTypes.IMAGE_ENQUIRE,
      payload: { ...enquiry, storeId },
    });
    Analytics.clickEvent({
      category: ENQUIRE_HALF_CARD_EVENT_CATEGORY,
      context: `messageId: ${id}, initiatedBy: customer`,
    });
    return true;
  };

  return { sendEnquiryMessage, blockedInfo };
}
