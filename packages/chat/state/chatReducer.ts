import type { BlockedInfo, ChatConversation, ChatParticipant } from '@chat/client/ChatConversation';
import { isSame } from '@platform/isSame';
import type { ChatMessage, MessageActions } from './ChatMessage';
import { HeldMessages } from './HeldMessages';
import { getMessageSectionKey } from './messages';

export type ChatUser = ChatParticipant & { online?: boolean; lastSeenAt?: number };

export type Indicators = { typing?: boolean; online?: boolean };

type ConversationState = {
  indicators: Indicators;
  unreadCount?: number;
  lastReadTimestamp?: number;
};

/** The messages of one day, the newest first. */
export type MessageSection = { id: string; messages: string[]; timestamp: number };

/** The days of one conversation by their keys, and the keys, newest day first. */
export type MessageBlock = {
  messageSections: Record<string, MessageSection>;
  messageSectionSortedList: string[];
};

/** Everything is keyed by the conversation's id, except `users`, by the user's. */
export type ChatState = {
  conversations: Record<string, ChatConversation>;
  conversationsMeta: Record<string, ConversationState>;
  users: Record<string, ChatUser>;
  messages: Record<string, HeldMessages>;
  messageBlocks: Record<string, MessageBlock>;
};

type InConversation = { conversationId: string };

export type ChatAction =
  | {
      type: 'ADD_CONVERSATION_ACTION';
      /**
       * `areStored`: copies from the phone's storage, which don't replace a conversation that is already
       * there.
       */
      payload: { conversations: readonly ChatConversation[]; areStored?: boolean };
    }
  | { type: 'ADD_USER_ACTION'; payload: { users: readonly ChatParticipant[] } }
  | {
      type: 'SET_USER_ONLINE_ACTION';
      payload: { userId: string; online: boolean; lastSeenAt: number | undefined };
    }
  | {
      type: 'ADD_CONVERSATION_MESSAGE_ACTION';
      payload: InConversation & { messages: readonly ChatMessage[] };
    }
  | { type: 'SET_MESSAGE_FAILED_ACTION'; payload: InConversation & { messageId: string } }
  | { type: 'SET_INDICATOR_ACTION'; payload: InConversation & { indicators: Indicators } }
  | {
      type: 'SET_UNREAD_COUNT_ACTION';
      /**
       * `askedAt`: the time of the request, in milliseconds. The count is ignored if the user has read the
       * conversation since.
       */
      payload: InConversation & { count: number; askedAt?: number };
    }
  | { type: 'SET_CONVERSATION_LAST_READ_ACTION'; payload: InConversation & { timestamp: number } }
  | { type: 'INCREMENT_UNREAD_COUNT_ACTION'; payload: InConversation & { messageId: string } }
  | { type: 'DECREMENT_UNREAD_COUNT_ACTION'; payload: InConversation }
  | {
      type: 'ADD_MESSAGE_ACTION';
      payload: InConversation & {
        messageTimeToken: string;
        type: string;
        value: string;
        uuid: string;
        actionTimetoken: string;
      };
    }
  | { type: 'BLOCK_CONVERSATION'; payload: InConversation & { blockedInfo: BlockedInfo | undefined } }
  | { type: 'MULTI_DISPATCH'; payload: readonly ChatAction[] }
  | { type: 'RESET' };

type PayloadOf<Type extends ChatAction['type']> = Extract<
  ChatAction,
  { type: Type; payload: unknown }
>['payload'];

export const EMPTY_CHAT: ChatState = {
  conversations: {},
  conversationsMeta: {},
  users: {},
  messages: {},
  messageBlocks: {},
};

const EMPTY_BLOCK: MessageBlock = { messageSections: {}, messageSectionSortedList: [] };

/** Returns the same state if nothing has changed, so that nothing is drawn again. */
export function chatReducer(state: ChatState, action: ChatAction): ChatState {
  switch (action.type) {
    case 'MULTI_DISPATCH':
      return action.payload.reduce(chatReducer, state);
    case 'RESET':
      return EMPTY_CHAT;
    case 'ADD_CONVERSATION_ACTION': {
      const { conversations, areStored } = action.payload;
      const news = areStored ? conversations.filter(({ id }) => !state.conversations[id]) : conversations;
      return withRecords(state, 'conversations', news);
    }
    case 'ADD_USER_ACTION':
      return withRecords(
        state,
        'users',
        action.payload.users.map(user => {
          const held = state.users[user.id];
          return { ...user, online: held?.online === true, lastSeenAt: held?.lastSeenAt };
        }),
      );
    case 'SET_USER_ONLINE_ACTION': {
      const { userId, online, lastSeenAt } = action.payload;
      const held = state.users[userId];
      return held ? withRecords(state, 'users', [{ ...held, online, lastSeenAt }]) : state;
    }
    case 'ADD_CONVERSATION_MESSAGE_ACTION':
      return addMessages(state, action.payload);
    case 'SET_MESSAGE_FAILED_ACTION': {
      const { conversationId, messageId } = action.payload;
      const held = state.messages[conversationId]?.get(messageId);
      return held ? withMessage(state, conversationId, { ...held, hasFailed: true }) : state;
    }
    case 'ADD_MESSAGE_ACTION':
      return addMessageAction(state, action.payload);
    case 'SET_INDICATOR_ACTION': {
      const { conversationId, indicators } = action.payload;
      const held = state.conversationsMeta[conversationId] ?? { indicators: {} };
      return withMeta(state, conversationId, { ...held, indicators: { ...held.indicators, ...indicators } });
    }
    case 'SET_UNREAD_COUNT_ACTION': {
      const { conversationId, count, askedAt = Number.POSITIVE_INFINITY } = action.payload;
      const held = metaOf(state, conversationId);
      if ((held.lastReadTimestamp ?? 0) >= askedAt) return state;
      return withMeta(state, conversationId, { ...held, unreadCount: count });
    }
    case 'SET_CONVERSATION_LAST_READ_ACTION': {
      const { conversationId, timestamp } = action.payload;
      const held = metaOf(state, conversationId);
      if (held.lastReadTimestamp && timestamp <= held.lastReadTimestamp) return state;
      return withMeta(state, conversationId, { ...held, lastReadTimestamp: timestamp });
    }
    case 'INCREMENT_UNREAD_COUNT_ACTION': {
      const { conversationId, messageId } = action.payload;
      // The message may be delivered twice.
      if (state.messages[conversationId]?.get(messageId)) return state;
      const held = metaOf(state, conversationId);
      return withMeta(state, conversationId, { ...held, unreadCount: (held.unreadCount ?? 0) + 1 });
    }
    case 'DECREMENT_UNREAD_COUNT_ACTION': {
      const { conversationId } = action.payload;
      const held = metaOf(state, conversationId);
      return withMeta(state, conversationId, {
        ...held,
        unreadCount: Math.max((held.unreadCount ?? 0) - 1, 0),
      });
    }
    case 'BLOCK_CONVERSATION': {
      const { conversationId: id, blockedInfo } = action.payload;
      const { conversations } = state;
      const held = conversations[id] ?? Object.values(conversations).find(one => one.vendorChannelId === id);
      return held ? withRecords(state, 'conversations', [{ ...held, blockedInfo }]) : state;
    }
    default:
      return state;
  }
}

function withRecords<Name extends 'conversations' | 'users'>(
  state: ChatState,
  name: Name,
  records: readonly ChatState[Name][string][],
): ChatState {
  const held = state[name];
  const changed = records.filter(record => !isSame(held[record.id], record));
  if (!changed.length) return state;
  return { ...state, [name]: { ...held, ...Object.fromEntries(changed.map(record => [record.id, record])) } };
}

const metaOf = (state: ChatState, conversationId: string): ConversationState =>
  state.conversationsMeta[conversationId] ?? { indicators: {}, unreadCount: 0 };

function withMeta(state: ChatState, conversationId: string, meta: ConversationState): ChatState {
  if (isSame(metaOf(state, conversationId), meta)) return state;
  return { ...state, conversationsMeta: { ...state.conversationsMeta, [conversationId]: meta } };
}

function withMessage(state: ChatState, conversationId: string, message: ChatMessage): ChatState {
  const held = state.messages[conversationId] ?? HeldMessages.NONE;
  return { ...state, messages: { ...state.messages, [conversationId]: held.with(message) } };
}

/** Merges the phone's copy of a sent message with the service's: fields that the newer one lacks stay. */
function merge(held: ChatMessage | undefined, incoming: ChatMessage): ChatMessage {
  if (!held) return incoming;
  const carried = Object.entries(incoming).filter(([, value]) => value !== undefined);
  // A message that is sent again, or arrives, no longer counts as failed.
  const { hasFailed, ...kept } = held;
  const actions = mergeActions(held.actions, incoming.actions);
  return { ...kept, ...Object.fromEntries(carried), ...(actions && { actions }) } as ChatMessage;
}

/** Receipts are never removed, so a copy without one is older. */
function mergeActions(held: MessageActions | undefined, incoming: MessageActions | undefined) {
  if (!held || !incoming) return incoming ?? held;
  const merged = { ...incoming };
  for (const [type, byValue] of Object.entries(held)) merged[type] = { ...byValue, ...incoming[type] };
  return merged;
}

function addMessages(
  state: ChatState,
  { conversationId, messages }: PayloadOf<'ADD_CONVERSATION_MESSAGE_ACTION'>,
): ChatState {
  let held = state.messages[conversationId] ?? HeldMessages.NONE;
  const days = new Map<string, ChatMessage[]>();
  for (const message of messages) {
    held = held.with(merge(held.get(message.id), message));
    const key = getMessageSectionKey(message);
    days.set(key, [...(days.get(key) ?? []), message]);
  }

  const block = state.messageBlocks[conversationId] ?? EMPTY_BLOCK;
  const messageSections = { ...block.messageSections };
  const timeOf = (id: string) => held.get(id)?.timestamp || 0;
  // For messages of the same millisecond, the service's timetokens decide.
  const tokenOf = (id: string) => held.get(id)?.timetoken ?? '';
  const newestFirst = (one: string, other: string) =>
    timeOf(other) - timeOf(one) || tokenOf(other).localeCompare(tokenOf(one));
  for (const [key, ofDay] of days) {
    const ids = new Set([...(messageSections[key]?.messages ?? []), ...ofDay.map(({ id }) => id)]);
    messageSections[key] = {
      id: key,
      messages: [...ids].sort(newestFirst),
      timestamp: ofDay[0]?.timestamp ?? 0,
    };
  }

  const newDays = [...days.keys()].filter(key => !block.messageSections[key]);
  const dayOf = (key: string) => messageSections[key]?.timestamp ?? 0;
  const messageSectionSortedList = newDays.length
    ? [...block.messageSectionSortedList, ...newDays].sort((one, other) => dayOf(other) - dayOf(one))
    : block.messageSectionSortedList;

  return {
    ...state,
    messages: messages.length ? { ...state.messages, [conversationId]: held } : state.messages,
    messageBlocks: {
      ...state.messageBlocks,
      [conversationId]: { messageSections, messageSectionSortedList },
    },
  };
}

/** Starts with the newest message, as most receipts belong to recent ones. */
function findByTimetoken({ messages, messageBlocks }: ChatState, conversationId: string, timetoken: string) {
  const { messageSections = {}, messageSectionSortedList = [] } = messageBlocks[conversationId] ?? {};
  for (const day of messageSectionSortedList) {
    for (const id of messageSections[day]?.messages ?? []) {
      const message = messages[conversationId]?.get(id);
      if (message?.timetoken === timetoken) return message;
    }
  }
}

function addMessageAction(
  state: ChatState,
  { conversationId, messageTimeToken, type, value, uuid, actionTimetoken }: PayloadOf<'ADD_MESSAGE_ACTION'>,
): ChatState {
  const message = findByTimetoken(state, conversationId, messageTimeToken);
  if (!message) return state;
  const ofType = message.actions?.[type] ?? {};
  const entries = [...(ofType[value] ?? []), { uuid, actionTimetoken }];
  return withMessage(state, conversationId, {
    ...message,
    actions: { ...message.actions, [type]: { ...ofType, [value]: entries } },
  });
}
