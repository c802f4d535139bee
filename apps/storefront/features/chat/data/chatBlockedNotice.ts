import { createDialog } from '@storefront/ui-kit/overlays/createDialog';
import type { BlockedInfo } from './useCreateChatConversation';

export type ChatBlockedRequest = { blockedInfo?: BlockedInfo };

/** Says that nothing can be sent, because the conversation is blocked. */
export const chatBlockedNotice = createDialog<ChatBlockedRequest>();
