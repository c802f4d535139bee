import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type ChatBlockRequest = {
  conversationId: string;
  /** The shopper has blocked it. */
  isBlocked: boolean;
  /** The store's name. */
  personName: string;
};

/** Blocks or unblocks a conversation. */
export const chatBlockDialog = createDialog<ChatBlockRequest>();
