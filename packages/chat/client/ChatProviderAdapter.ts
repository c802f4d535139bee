import type { MessageActions, PreparedMessage } from '@chat/state/ChatMessage';

/** The state of the realtime service, or the result of a request to it. */
export enum ProviderStatus {
  Unknown = 'Unknown',
  NetworkDownCategory = 'NetworkDownCategory',
  NetworkUpCategory = 'NetworkUpCategory',
  NetworkIssuesCategory = 'NetworkIssuesCategory',
  ReconnectedCategory = 'ReconnectedCategory',
  ConnectedCategory = 'ConnectedCategory',
  AccessDeniedCategory = 'AccessDeniedCategory',
  MalformedResponseCategory = 'MalformedResponseCategory',
  BadRequestCategory = 'BadRequestCategory',
  TimeoutCategory = 'TimeoutCategory',
  RequestMessageCountExceededCategory = 'RequestMessageCountExceededCategory',
  DecryptionErrorCategory = 'DecryptionErrorCategory',
}

export class ProviderError extends Error {
  override readonly name = 'ProviderError';

  constructor(
    message: string,
    readonly status = ProviderStatus.Unknown,
  ) {
    super(message);
  }
}

type InConversation = { conversationId: string };

export type HistoryEntry = {
  message: PreparedMessage;
  publisher: string;
  timetoken: string;
  actions?: MessageActions;
};
/** Messages by their conversation's id, the oldest first. */
export type History = { conversations: Record<string, HistoryEntry[]> };

export type HistoryRequest = {
  conversationIds: readonly string[];
  count: number;
  /** Requests the newest messages before this time. */
  startTimetoken?: string;
  /** Requests the messages from this time on. */
  endTimetoken?: string;
};

export type MessageEvent = InConversation & Pick<HistoryEntry, 'message' | 'publisher' | 'timetoken'>;
export type SignalEvent = InConversation & { publisher: string; message: string };
type PresenceEvent = InConversation & { uuid: string; action: string };
export type MessageActionEvent = InConversation & {
  action: {
    type: string;
    value: string;
    messageTimetoken: string;
    actionTimetoken: string;
    uuid: string;
  };
};

export type ChatListener = {
  status?: (event: { status: ProviderStatus }) => void;
  message?: (event: MessageEvent) => void;
  signal?: (event: SignalEvent) => void;
  presence?: (event: PresenceEvent) => void;
  messageAction?: (event: MessageActionEvent) => void;
};

export type QueuedMessage = InConversation & { message: PreparedMessage };
export type NewMessageAction = InConversation & {
  messageTimetoken: string;
  action: { type: string; value: string };
};
export type Subscription = { conversationIds: readonly string[]; timetoken?: string };
export type OnlineUsers = Record<string, { online?: boolean; time?: number }>;
export type PushDevice = { token: string; userType: string; os: string; storeId: string };

/**
 * The functions that the chat client needs of a realtime service. All promises settle, even when the
 * connection is closed.
 */
export type ChatProviderAdapter = {
  setAuthToken: (token: string) => void;
  setUUID: (uuid: string) => void;
  getUUID: () => string | undefined;
  subscribe: (subscription: Subscription) => void;
  unsubscribe: (subscription: Subscription) => void;
  unsubscribeAll: () => void;
  getSubscribedConversations: () => string[];
  /** The timetoken up to which all messages have arrived; undefined before the first connection. */
  getLastContact: () => string | undefined;
  /** Returns the function that removes the listener. */
  addListener: (listener: ChatListener) => () => void;
  /** Resolves once the message is published; otherwise rejects with `ProviderError`. */
  sendMessage: (message: QueuedMessage) => Promise<void>;
  fetchMessages: (request: HistoryRequest) => Promise<History>;
  addMessageAction: (action: NewMessageAction) => Promise<void>;
  sendSignal: (signal: InConversation & { message: string }) => Promise<void>;
  sendUserOnlineStatus: (status: { online: boolean }) => Promise<void>;
  getOnlineUsers: (users: { uuids: readonly string[] }) => Promise<OnlineUsers>;
  setConversationLastReadTime: (conversationId: string) => Promise<void>;
  getConversationsUnreadCount: (
    conversationIds: readonly string[],
    lastReadTimetokens: Readonly<Record<string, string>>,
  ) => Promise<Record<string, number>>;
  registerDeviceForPushNotifications: (device: PushDevice) => Promise<void>;
  unregisterDeviceForPushNotifications: (device: { token: string }) => Promise<void>;
  reconnect: () => void;
  disconnect: () => void;
  stop: () => void;
};
