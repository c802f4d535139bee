import type { ChatConversation } from '@chat/client/ChatConversation';
import { ChatConversationStateProvider } from '@chat/state/ChatConversationStateContext';
import { logError } from '@chat/state/log';
import { useGetConversation } from '@chat/state/useGetConversation';
import { useGetMessages } from '@chat/state/useGetMessages';
import { useGetUserOnlineStatus } from '@chat/state/useGetUserOnlineStatus';
import { useSendMessage } from '@chat/state/useSendMessage';
import { useSubscribeConversation } from '@chat/state/useSubscribeConversation';
import { useIsInFront } from '@platform/useIsInFront';
import { useOnMount } from '@platform/useOnMount';
import { useCallback, useEffect } from 'react';
import { ChatConversationView } from './ChatConversationView';
import { useChatKit } from './ChatKit';
import { type ConversationScreenProps, useChatRenderer } from './ChatRenderContext';
import { ScreenLoader } from './ScreenLoader';

type Props = ConversationScreenProps & { conversationId: string };

/** The conversation with the given id. */
export const ChatConversationScreen = (props: Props) => <Screen key={props.conversationId} {...props} />;

function Screen({ conversationId, ...rest }: Props) {
  const { ErrorView } = useChatKit();
  const [conversation, { error, fetch }] = useGetConversation(conversationId);
  if (conversation) {
    return (
      <ChatConversationStateProvider initialState={{ conversation }}>
        <ChatConversationScreenBody {...rest} conversation={conversation} />
      </ChatConversationStateProvider>
    );
  }
  return error ? <ErrorView error={error} onRetry={fetch} /> : <ScreenLoader />;
}

type BodyProps = ConversationScreenProps & { conversation: ChatConversation };

export function ChatConversationScreenBody({ conversation, ...rest }: BodyProps) {
  const { ErrorView } = useChatKit();
  const { renderConversation: View = ChatConversationView } = useChatRenderer();
  const [messageSections, { loading, error, fetch }] = useGetMessages(conversation.id);
  const sendMessage = useSendMessage(conversation.id);
  const askPresence = useGetUserOnlineStatus();
  const isInFront = useIsInFront();
  useSubscribeConversation(conversation.id);

  useOnMount(() => rest.onConversationLoad?.());
  useEffect(() => {
    if (isInFront) askPresence(conversation.id).catch(logError);
  }, [isInFront, askPresence, conversation.id]);

  const fetchOlder = useCallback(
    ({ distanceFromEnd }: { distanceFromEnd: number }) => {
      if (!loading && distanceFromEnd >= 0) fetch(true);
    },
    [loading, fetch],
  );

  if (error && !messageSections.length) return <ErrorView error={error} onRetry={() => fetch()} />;
  return (
    <View
      {...rest}
      {...{ conversation, messageSections, loading, sendMessage }}
      onContentScrollEndReached={fetchOlder}
    />
  );
}
