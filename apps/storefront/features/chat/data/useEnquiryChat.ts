import { CustomMessageTypes } from '@chat/state/ChatMessage';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ENQUIRE_HALF_CARD_EVENT_CATEGORY } from '@storefront/shell/constants/common';
import type { CustomMessage } from './CustomMessage';
import { useCreateChatConversation } from './useCreateChatConversation';
import { queueMessage } from './waitingMessages';

type Enquiry = 'productEnquire' | 'imageEnquire' | 'viewStory';
type Question<Type extends Enquiry> = Omit<CustomMessage<Type>['payload'], 'storeId'>;

/** Sends a message of one type to a store. `onSent` is called once the chat has the message. */
export function useEnquiryOf<Type extends Enquiry>(
  storeId: string,
  type: Type,
  labelOf?: (question: Question<Type>) => string,
) {
  const { blockedInfo } = useCreateChatConversation({ storeId, ignoreCache: true });
  const sendEnquiryMessage = (question: Question<Type>, onSent?: () => void) => {
    const payload = { ...question, storeId } as CustomMessage<Type>['payload'];
    queueMessage(storeId, { type, payload }, ({ id }) => {
      Analytics.clickEvent({
        category: ENQUIRE_HALF_CARD_EVENT_CATEGORY,
        label: labelOf?.(question),
        context: `messageId: ${id}, initiatedBy: customer`,
      });
      onSent?.();
    });
  };
  return { sendEnquiryMessage, blockedInfo };
}

export const useEnquiryChat = (storeId: string) =>
  useEnquiryOf(storeId, CustomMessageTypes.PRODUCT_ENQUIRE, ({ productId }) => `productId: ${productId}`);

export const useEnquireStoryChat = (storeId: string) => useEnquiryOf(storeId, CustomMessageTypes.VIEW_STORY);
