import { ChatKitProvider } from '@chat/views/ChatKit';
import type { ConversationHeaderProps } from '@chat/views/ChatRenderContext';
import { useLayoutEffect } from 'react';
import { chatKit } from '../../chatKit';
import { ChatHeader } from './ChatHeader';

/** Puts the store into the header of the conversation's route. */
export function ChatConversationHeader({
  navigation,
  conversation,
  title,
  active,
  typing,
  lastSeenAt,
}: ConversationHeaderProps) {
  useLayoutEffect(() => {
    navigation?.setOptions({
      headerTitle: () => (
        <ChatKitProvider value={chatKit}>
          <ChatHeader {...{ conversation, title, active, typing, lastSeenAt }} />
        </ChatKitProvider>
      ),
    });
  }, [navigation, conversation, title, active, typing, lastSeenAt]);
  return null;
}
