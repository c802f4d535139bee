/** The types of participants. */
export const CHAT_PARTICIPANT_TYPE = { STORE: 'STORE', CUSTOMER: 'CUSTOMER' } as const;

export type BlockedInfo = { blockedBy?: string[] };

/** A participant of a conversation in the chat service. */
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
  /** In milliseconds, like all times here. */
  lastMessageAt?: number;
  lastMessageTimestamp?: number;
  /** The text of the newest message that the phone has. */
  lastMessageText?: string;
  blockedInfo?: BlockedInfo;
  chatBlockFeatureEnabled?: boolean;
  blocked?: boolean;
  /** The other participant no longer exists. */
  deleted?: boolean;
  meta?: ConversationMeta;
  vendorChannelId?: string;
};
