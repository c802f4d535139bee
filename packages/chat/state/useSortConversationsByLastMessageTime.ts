import type { ChatConversation } from '@chat/client/ChatConversation';
import { useCallback, useMemo } from 'react';
import { useChatUserId } from './ChatSdkContext';
import { useChatState } from './ChatStateContext';
import { getMessageShortText } from './messages';

/** Returns a function that adds the text and time of its newest message to a conversation. */
export function usePrepareConversation() {
  const { messages, messageBlocks } = useChatState();
  return useCallback(
    (conversation: ChatConversation): ChatConversation => {
      const block = messageBlocks[conversation.id];
      const [newestDay = ''] = block?.messageSectionSortedList ?? [];
      const [newestId = ''] = block?.messageSections[newestDay]?.messages ?? [];
      const newest = messages[conversation.id]?.get(newestId);
      return newest
        ? {
            ...conversation,
            lastMessageText: getMessageShortText(newest),
            lastMessageTimestamp: newest.timestamp,
          }
        : conversation;
    },
    [messages, messageBlocks],
  );
}

const timeOf = ({ lastMessageTimestamp }: ChatConversation) => Number(lastMessageTimestamp) || 0;

/** Conversations with messages, newest first. */
export function useSortConversationsByLastMessageTime(conversations: readonly ChatConversation[]) {
  const { users } = useChatState();
  const own = useChatUserId();
  const prepare = usePrepareConversation();

  return useMemo(() => {
    const isKnown = ({ participants }: ChatConversation) => {
      const other = users[participants.find(({ id }) => id !== own)?.id ?? ''];
      return other !== undefined && other.name !== 'unknown';
    };
    return conversations
      .map(prepare)
      .filter(conversation => timeOf(conversation) && isKnown(conversation))
      .sort((one, other) => timeOf(other) - timeOf(one));
  }, [conversations, users, own, prepare]);
}
