import { CustomMessageTypes } from '@chat/state/ChatMessage';
import { useIsMessageRead, useIsMessageReceived, useIsMessageSent } from '@chat/state/useChatMessageAction';
import { StyleSheet, View } from 'react-native';
import { useChatKit } from './ChatKit';
import { type MessageFooterProps, useChatRenderer } from './ChatRenderContext';

type Props = MessageFooterProps & {
  /** For chats whose service sends no receipts. */
  showMessageReceivedOnSent?: boolean;
};

/** As much as a message's bubble leaves room for. */
const LARGEST_TEXT = 1.4;
const NOTE = 'This is an automated message ';

/** A message's time, and whether it has been sent, received and read. */
export function ChatMessageViewFooter({
  message,
  conversationId,
  conversationTitle,
  time,
  isSystemMessage,
  isPublisher,
  textColor = 'low',
  style,
  showMessageReceivedOnSent,
}: Props) {
  const { Text, SvgIcon, useTheme } = useChatKit();
  const { value: theme } = useTheme();
  const { renderFooterCta } = useChatRenderer();
  const isSent = useIsMessageSent(message);
  const isReceived = useIsMessageReceived(message) || (showMessageReceivedOnSent && isSent);
  const isRead = useIsMessageRead(message);
  if (message.type === CustomMessageTypes.ADDED_TO_CART) return null;

  const cta = renderFooterCta?.({ message, conversationTitle, conversationId }) ?? null;
  const note = isSystemMessage && (
    <Text category="b3" color="color-basic-60" maxFontSizeMultiplier={LARGEST_TEXT}>
      {NOTE}
    </Text>
  );
  const tick = message.hasFailed ? (
    <SvgIcon icon="AlertCircle" width={14} height={14} color="color-critical" accessibilityLabel="Not sent" />
  ) : (
    <SvgIcon
      icon={isReceived || isRead ? 'DoubleTick' : 'Tick'}
      width={isReceived || isRead ? 16 : 12}
      height={isReceived || isRead ? 16 : 12}
      color={isRead ? 'color-highlight-300' : 'color-basic-45'}
      accessibilityLabel={isRead ? 'Read' : isReceived ? 'Delivered' : 'Sent'}
    />
  );
  const timeAndTick = (
    <View style={styles.row}>
      <Text color={textColor} maxFontSizeMultiplier={LARGEST_TEXT} style={styles.time}>
        {time}
      </Text>
      {isPublisher && tick}
    </View>
  );

  if (!cta) {
    return (
      <View style={[styles.row, styles.corner, style]}>
        {note}
        {timeAndTick}
      </View>
    );
  }
  return (
    <View style={[styles.column, style]}>
      <View style={styles.end}>{timeAndTick}</View>
      {note}
      <View style={[styles.divider, { backgroundColor: theme['color-basic-15'] }]} />
      {cta}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  corner: { position: 'absolute', right: 10, bottom: 8 },
  column: { marginBottom: -16 },
  end: { alignItems: 'flex-end' },
  divider: { height: StyleSheet.hairlineWidth, marginTop: 4 },
  time: { fontSize: 11, lineHeight: 16 },
});
