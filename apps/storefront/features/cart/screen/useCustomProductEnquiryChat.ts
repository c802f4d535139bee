import { CustomMessageTypes } from '@chat/state/ChatMessage';
import { useCreateChatConversation } from '@storefront/features/chat/data/useCreateChatConversation';
import { queueMessage } from '@storefront/features/chat/data/waitingMessages';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ENQUIRE_HALF_CARD_EVENT_CATEGORY } from '@storefront/shell/constants/common';

type Enquiry = { text: string; customProductList: string[] };

/**
 * Asks a store about the products that it has added to the shopper's cart. `onSent` is called once the chat
 * has the question.
 */
export function useCustomProductEnquiryChat(storeId: string) {
  const { blockedInfo } = useCreateChatConversation({ storeId, ignoreCache: true });

  const sendEnquiryMessage = (enquiry: Enquiry, onSent?: () => void) =>
    queueMessage(
      storeId,
      { type: CustomMessageTypes.CUSTOM_PRODUCT_ENQUIRE, payload: { ...enquiry, storeId } },
      ({ id }) => {
        Analytics.clickEvent({
          category: ENQUIRE_HALF_CARD_EVENT_CATEGORY,
          label: `customProductList: ${enquiry.customProductList.join(',')}`,
          context: `messageId: ${id}, initiatedBy: customer`,
        });
        onSent?.();
      },
    );

  return { sendEnquiryMessage, blockedInfo };
}
