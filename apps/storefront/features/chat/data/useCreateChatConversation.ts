/** Who has blocked a conversation: "CUSTOMER", "STORE", both or nobody. */
export type BlockedInfo = { blockedBy?: string[] };

type Conversation = {
  /** None until it is known; empty when it could not be set up. */
  conversationId?: string;
  blockedInfo?: BlockedInfo;
};
type Options = { storeId: string; ignoreCache?: boolean };

const NONE: Conversation = {};

/** The shopper's conversation with a store. It stays unknown before the chat is built. */
export const useCreateChatConversation = (_options: Options): Conversation => NONE;
