import {
  useConversationIndicators,
  useGetChatUserDetailsFromConversation,
} from '@chat/state/ChatStateContext';
import { useConversationMarkUnread } from '@chat/state/useConversationMarkUnread';
import type { SendMessage } from '@chat/state/useSendMessage';
import { useSendTypingSignal } from '@chat/state/useSendTypingSignal';
import { platformOS } from '@platform/platformOS';
import { memo, useCallback, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type ViewInstance, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChatConversationContent } from './ChatConversationContent';
import { ChatConversationFooter } from './ChatConversationFooter';
import { ChatConversationHeader } from './ChatConversationHeader';
import { useChatKit } from './ChatKit';
import { type ContentHandle, type ConversationViewProps, useChatRenderer } from './ChatRenderContext';

type Props = ConversationViewProps & Omit<ViewProps, 'style'>;

const isIos = platformOS === 'ios';

/** An open conversation: header, messages and text field. */
export const ChatConversationView = memo(function ChatConversationView({
  conversation,
  messageSections,
  loading = false,
  sendMessage,
  onContentScrollEndReached,
  onConversationLoad: _told,
  navigation,
  style,
  contentStyle,
  messageTemplate = '',
  draft,
  shouldShowAdvanceFooterByDefault,
  ChatInfoComponent,
  showPopup,
  closeInfoPopup,
  ...rest
}: Props) {
  const { ActivityIndicator } = useChatKit();
  const {
    renderConversationHeader: Header = ChatConversationHeader,
    renderConversationNudge: Nudge,
    renderConversationContent: Content = ChatConversationContent,
    renderConversationEmptyContent: EmptyContent,
    renderConversationFooter: Footer = ChatConversationFooter,
    renderConversationAdvanceFooter: AdvanceFooter,
  } = useChatRenderer();
  const { id, title, deleted, blocked, meta } = conversation;
  const { typing, online } = useConversationIndicators(id);
  const other = useGetChatUserDetailsFromConversation(conversation);
  const content = useRef<ContentHandle>(null);
  const tellTyping = useSendTypingSignal(id);
  const { bottom } = useSafeAreaInsets();
  const root = useRef<ViewInstance>(null);
  const [top, setTop] = useState(0);
  useConversationMarkUnread(id);

  const onSend = useCallback<SendMessage>(
    message => {
      const result = sendMessage(message);
      tellTyping(false);
      content.current?.scrollToBottom();
      return result;
    },
    [sendMessage, tellTyping],
  );
  const onChangeText = useCallback(() => tellTyping(true), [tellTyping]);
  const onBlur = useCallback(() => tellTyping(false), [tellTyping]);

  const footer = { onSend, onChangeText, onBlur, conversation, defaultValue: messageTemplate, draft };
  const info = { ChatInfoComponent, showPopup, closeInfoPopup };
  const isEmpty = messageSections.length === 0;

  return (
    <View
      {...rest}
      ref={root}
      style={[styles.fill, style]}
      onLayout={isIos ? () => root.current?.measureInWindow((_x, y) => setTop(y)) : undefined}
    >
      <KeyboardAvoidingView
        style={styles.fill}
        behavior={isIos ? 'padding' : undefined}
        keyboardVerticalOffset={top - bottom}
      >
        <Header
          {...{ title, navigation, conversation }}
          active={Boolean(online || other?.online)}
          typing={Boolean(typing)}
          lastSeenAt={other?.lastSeenAt}
          userId={other?.userId}
        />
        {Nudge && <Nudge conversation={conversation} />}
        {isEmpty && loading ? (
          <View style={styles.wait}>
            <ActivityIndicator />
          </View>
        ) : isEmpty && EmptyContent ? (
          <EmptyContent {...info} participantDeleted={deleted} />
        ) : (
          <Content
            ref={content}
            {...info}
            {...{ title, messageSections, blocked, deleted }}
            conversationId={id}
            conversationMeta={meta}
            onEndReached={onContentScrollEndReached}
            style={contentStyle}
          />
        )}
        <Footer {...footer} />
      </KeyboardAvoidingView>
      {AdvanceFooter && (
        <AdvanceFooter {...footer} shouldShowAdvanceFooterByDefault={shouldShowAdvanceFooterByDefault} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
