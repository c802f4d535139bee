import type { MessageActions, PreparedMessage } from '@chat/state/ChatMessage';
import type { ChatConversation } from './ChatConversation';
import type { History } from './ChatProviderAdapter';

/** Messages need to be checked, as anybody who may write into a conversation can send anything. */
export function isValidMessage(message: Partial<PreparedMessage> | null | undefined): boolean {
  return Boolean(
    message?.id &&
      message.type &&
      message.timestamp &&
      message.payload &&
      typeof message.payload === 'object',
  );
}

/** Removes invalid receipts, as a view that fails on one would break the whole conversation. */
function withoutBrokenEntries(actions: MessageActions): MessageActions {
  const types = Object.entries(actions).map(([type, byValue]) => {
    const values = Object.entries(byValue ?? {}).map(([value, entries]) => [
      value,
      [entries ?? []].flat().filter(entry => entry?.uuid),
    ]);
    return [type, Object.fromEntries(values)];
  });
  return Object.fromEntries(types);
}

export function getMessagesFromProviderResponse({ conversations }: History): History {
  return {
    conversations: Object.fromEntries(
      Object.entries(conversations).map(([id, entries]) => [
        id,
        entries
          .filter(({ message }) => isValidMessage(message))
          .map(({ actions, ...entry }) =>
            actions ? { ...entry, actions: withoutBrokenEntries(actions) } : entry,
          ),
      ]),
    ),
  };
}

/** The conversation in the form that lists and headers need. */
export function transformConversation(
  conversation: ChatConversation,
  ownId: string | undefined,
): ChatConversation {
  const participants = conversation.participants ?? [];
  return {
    ...conversation,
    participants,
    title: participants.find(({ id }) => id !== ownId)?.name ?? '',
    lastMessageTimestamp: conversation.lastMessageAt,
  };
}
