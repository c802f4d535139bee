import { CustomMessageTypes } from '@chat/state/ChatMessage';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ENQUIRE_HALF_CARD_EVENT_CATEGORY } from '@storefront/shell/constants/common';
import type { ProductEnquiry, StoryQuestion } from './CustomMessage';
import { useCreateChatConversation } from './useCreateChatConversation';
import { queueMessage } from './waitingMessages';

const reportSent = (id: string, label?: string) =>
  Analytics.clickEvent({
    category: ENQUIRE_HALF_CARD_EVENT_CATEGORY,
    label,
    context: `messageId: ${id}, initiatedBy: customer`,
  });

/** Writes to a store about a product. `onSent` is told once the chat has the message. */
export function useEnquiryChat(storeId: string) {
  const { blockedInfo } = useCreateChatConversation({ storeId, ignoreCache: true });
  const sendEnquiryMessage = (enquiry: Omit<ProductEnquiry, 'storeId'>, onSent?: () => void) =>
    queueMessage(
      storeId,
      { type: CustomMessageTypes.PRODUCT_ENQUIRE, payload: { ...enquiry, storeId } },
      ({ id }) => {
        reportSent(id, `productId: ${enquiry.productId}`);
        onSent?.();
      },
    );
  return { sendEnquiryMessage, blockedInfo };
}

/** Writes to a store about one of its stories. */
export function useEnquireStoryChat(storeId: string) {
  const { blockedInfo } = useCreateChatConversation({ storeId, ignoreCache: true });
  const sendEnquiryMessage = (question: Omit<StoryQuestion, 'storeId'>, onSent?: () => void) =>
    queueMessage(
      storeId,
      { type: CustomMessageTypes.VIEW_STORY, payload: { ...question, storeId } },
      ({ id }) => {
        reportSent(id);
        onSent?.();
      },
    );
  return { sendEnquiryMessage, blockedInfo };
}
