import { CustomMessageTypes } from '@chat/state/ChatMessage';
import { useCreateChatConversation } from '@storefront/features/chat/data/useCreateChatConversation';
import { queueMessage } from '@storefront/features/chat/data/waitingMessages';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ENQUIRE_HALF_CARD_EVENT_CATEGORY } from '@storefront/shell/constants/common';

type Enquiry = { text: string; imageUrl: string };

const reportSent = ({ id }: { id: string }) =>
  Analytics.clickEvent({
    category: ENQUIRE_HALF_CARD_EVENT_CATEGORY,
    context: `messageId: ${id}, initiatedBy: customer`,
  });

/** Writes to a store about one of its pictures. */
export function useEnquiryChat(storeId: string) {
  const { blockedInfo } = useCreateChatConversation({ storeId, ignoreCache: true });
  const sendEnquiryMessage = (enquiry: Enquiry) => {
    const payload = { ...enquiry, storeId };
    queueMessage(storeId, { type: CustomMessageTypes.IMAGE_ENQUIRE, payload }, reportSent);
  };
  return { sendEnquiryMessage, blockedInfo };
}
