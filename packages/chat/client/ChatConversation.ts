/** The kinds of those who talk with each other. */
export const CHAT_PARTICIPANT_TYPE = { STORE: 'STORE', CUSTOMER: 'CUSTOMER' } as const;

export type BlockedInfo = { blockedBy?: string[] };

/** A member of a conversation as the chat service knows it. */
export type ChatParticipant = { id: string; name?: string; avatarUrl?: string; userId?: string };

export type ConversationMeta = {
  storeId?: string;
  storeSlug?: string;
  storeBrandColor?: string;
  storeBadges?: { badgeType?: string }[];
  isGuestUser?: boolean;
};

export type ChatConversation = {
  id: string;
  participants: ChatParticipant[];
  /** The other participant's name. */
  title?: string;
  /** In milliseconds, as are all times here. */
  lastMessageAt?: number;
  lastMessageTimestamp?: number;
  /** Of the newest message that the phone holds. */
  lastMessageText?: string;
  blockedInfo?: BlockedInfo;
  chatBlockFeatureEnabled?: boolean;
  blocked?: boolean;
  /** The other participant is gone. */
  deleted?: boolean;
  meta?: ConversationMeta;
  vendorChannelId?: string;
};
