import { type ChatMessage, CustomMessageTypes } from '@chat/state/ChatMessage';
import { useChatService } from '@chat/state/ChatServiceContext';
import { useChatDispatch } from '@chat/state/ChatStateContext';
import { logError } from '@chat/state/log';
import { isCustomMessage } from '@chat/state/messages';
import { useChatMessageAction } from '@chat/state/useChatMessageAction';
import { useLatest } from '@chat/state/useLatest';
import { elevation } from '@platform/elevation';
import { formatDate } from '@platform/formatDate';
import { memo, use, useEffect, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ChatConversationContentContext } from './ChatConversationContentContext';
import { useChatKit } from './ChatKit';
import { ChatMessageViewFooter } from './ChatMessageViewFooter';
import { type MessageViewProps, useChatRenderer } from './ChatRenderContext';
import { MessageViewImageMessage } from './MessageViewImageMessage';
import { MessageViewTextMessage } from './MessageViewTextMessage';
import { MessageViewVideoMessage } from './MessageViewVideoMessage';

type Read = Pick<MessageViewProps, 'conversationId' | 'message' | 'isPublisher'>;

type Props = MessageViewProps &
  Omit<ViewProps, 'style' | 'children'> & {
    /** Called once, when the shopper has seen another participant's message. */
    onMessageRead?: (read: Read) => void;
    style?: StyleProp<ViewStyle>;
    contentStyle?: StyleProp<ViewStyle>;
    footerStyle?: StyleProp<ViewStyle>;
    publisherBgColor?: string;
    subscriberBgColor?: string;
    publisherTextColor?: string;
    subscriberTextColor?: string;
    footerTextColor?: string;
  };

/** A message as a bubble: the shopper's own on the right, others on the left. */
export const ChatConversationMessageView = memo(function ChatConversationMessageView({
  message,
  conversationId,
  conversationTitle,
  conversationMeta,
  isPublisher,
  isSystemMessage,
  blocked,
  deleted,
  nextMessage: _next,
  previousMessage: _previous,
  onMessageRead,
  style,
  contentStyle,
  footerStyle,
  publisherBgColor,
  subscriberBgColor,
  publisherTextColor,
  subscriberTextColor,
  footerTextColor,
  renderToHardwareTextureAndroid = true,
  ...rest
}: Props) {
  const { value: theme } = useChatKit().useTheme();
  const { renderMessageFooter: Footer = ChatMessageViewFooter, renderCustomMessage: Custom } =
    useChatRenderer();
  useReadOnView({ conversationId, message, isPublisher }, onMessageRead);

  const { type, payload, id } = message;
  const textColor = isPublisher ? publisherTextColor : subscriberTextColor;
  const isMedia = type === 'image' || type === 'video';
  const color = isSystemMessage
    ? theme['color-basic-15']
    : isPublisher
      ? (publisherBgColor ?? theme['color-surface-primary'])
      : (subscriberBgColor ?? theme['color-primary-light']);

  return (
    <View
      {...rest}
      renderToHardwareTextureAndroid={renderToHardwareTextureAndroid}
      style={[
        styles.bubble,
        elevation(1),
        { backgroundColor: color },
        isMedia && styles.media,
        isSystemMessage ? styles.system : isPublisher ? styles.own : styles.others,
        style,
        type === CustomMessageTypes.ADDED_TO_CART && [
          styles.strip,
          elevation(0),
          { backgroundColor: theme['color-basic-15'] },
        ],
      ]}
    >
      {type === 'text' && (
        <MessageViewTextMessage
          text={payload.text}
          color={textColor}
          style={contentStyle as StyleProp<TextStyle>}
        />
      )}
      {type === 'image' && (
        <MessageViewImageMessage full={payload.full} thumbnail={payload.thumbnail} style={contentStyle} />
      )}
      {type === 'video' && (
        <MessageViewVideoMessage
          video={payload.video}
          thumbnail={payload.thumbnail}
          messageId={id}
          style={contentStyle}
        />
      )}
      {Custom && isCustomMessage(message) && (
        <Custom
          {...{ message, isPublisher, conversationId, blocked, deleted, conversationMeta, textColor }}
          style={contentStyle}
        />
      )}
      <Footer
        {...{ message, conversationId, conversationTitle, isSystemMessage, isPublisher }}
        time={formatDate(new Date(message.timestamp), 'hh:mm a')}
        textColor={footerTextColor ?? (isMedia ? 'color-basic-0' : undefined)}
        style={[isMedia && styles.onPicture, footerStyle]}
      />
    </View>
  );
});

/** Confirms to its sender, once, that a message has been seen. */
function useReadOnView({ conversationId, message, isPublisher }: Read, onMessageRead?: (read: Read) => void) {
  const { onVisibilityChange } = use(ChatConversationContentContext);
  const addReceipt = useChatMessageAction();
  const dispatch = useChatDispatch();
  const service = useChatService();
  const isMarked = useRef(false);
  const latest = useLatest({ message, isPublisher, onMessageRead });

  useEffect(() => {
    if (isMarked.current) return;
    let frame = 0;
    const read = (_seen: ChatMessage, isVisible: boolean) => {
      if (!isVisible || isMarked.current) return;
      const { message: seen } = latest.current;
      isMarked.current = addReceipt({ type: 'read', conversationId, message: seen });
      if (!isMarked.current) return;
      // Waits for the next frame, so that the list scrolls smoothly.
      frame = requestAnimationFrame(() => {
        dispatch({ type: 'DECREMENT_UNREAD_COUNT_ACTION', payload: { conversationId } });
        latest.current.onMessageRead?.({
          conversationId,
          message: seen,
          isPublisher: latest.current.isPublisher,
        });
        service?.updateMessageReadState(seen.id, true).catch(logError);
      });
    };
    const stop = onVisibilityChange(message.id, read);
    return () => {
      stop();
      cancelAnimationFrame(frame);
    };
  }, [onVisibilityChange, addReceipt, dispatch, service, conversationId, message.id, latest]);
}

const styles = StyleSheet.create({
  bubble: {
    minWidth: 120,
    maxWidth: '100%',
    padding: 12,
    // Room for the footer.
    paddingBottom: 32,
    borderRadius: 20,
  },
  media: { padding: 4, paddingBottom: 4 },
  onPicture: { paddingHorizontal: 8, borderRadius: 8, backgroundColor: 'rgba(2, 6, 12, 0.7)' },
  system: { alignSelf: 'stretch' },
  own: { alignSelf: 'flex-end' },
  others: { alignSelf: 'flex-start' },
  strip: {
    alignSelf: 'center',
    minWidth: 0,
    borderRadius: 0,
    paddingHorizontal: 8,
    paddingVertical: 4,
    paddingBottom: 4,
  },
});
