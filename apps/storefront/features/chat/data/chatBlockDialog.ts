import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type ChatBlockRequest = {
  conversationId: string;
  /** Whether the shopper has blocked the conversation. */
  isBlocked: boolean;
  /** The store's name. */
  personName: string;
};

/** Asks before it blocks or unblocks a conversation. */
export const chatBlockDialog = createDialog<ChatBlockRequest>();
