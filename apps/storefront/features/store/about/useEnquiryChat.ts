import { CustomMessageTypes } from '@chat/state/ChatMessage';
import { useEnquiryOf } from '@storefront/features/chat/data/useEnquiryChat';

/** Sends a message to a store about one of its pictures. */
export const useEnquiryChat = (storeId: string) => useEnquiryOf(storeId, CustomMessageTypes.IMAGE_ENQUIRE);
