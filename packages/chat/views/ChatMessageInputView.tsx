import type { ChatConversation } from '@chat/client/ChatConversation';
import { useLatest } from '@chat/state/useLatest';
import type { SendResult } from '@chat/state/useSendMessage';
import { memo, type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useChatKit } from './ChatKit';

type Props = Omit<TextInputProps, 'style' | 'editable' | 'onChangeText'> & {
  /** Returns undefined when there was nothing to send. */
  onSend: (text: string) => SendResult | undefined;
  conversation: ChatConversation;
  onChangeText?: (text: string) => void;
  /** Replaces the send button. */
  accessoryRight?: (actions: { send: () => void }) => ReactNode;
  onMessageSent?: (result: NonNullable<SendResult>) => void;
  /** Holds the text beyond the life of the field. */
  draft?: RefObject<string>;
  inputRef?: RefObject<TextInputInstance | null>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The text field of a conversation. Its text is kept outside of React state, so that typing draws nothing
 * again.
 */
export const ChatMessageInputView = memo(function ChatMessageInputView({
  onSend,
  conversation,
  defaultValue = '',
  value,
  onChangeText,
  accessoryRight,
  onMessageSent,
  draft,
  inputRef,
  style,
  textStyle,
  containerStyle,
  ...rest
}: Props) {
  const { Input, Text, useTheme } = useChatKit();
  const { value: theme } = useTheme();
  const ownRef = useRef<TextInputInstance>(null);
  const field = inputRef ?? ownRef;
  const ownText = useRef('');
  const text = draft ?? ownText;
  const [initial] = useState(() => {
    text.current ||= value ?? defaultValue;
    return text.current;
  });
  const tellChange = useLatest(onChangeText);

  useEffect(() => {
    if (value !== undefined) text.current = value;
    tellChange.current?.(value ?? '');
  }, [value, text, tellChange]);

  if (conversation.deleted) {
    return (
      <Text category="b2" color="color-basic-45" style={styles.gone}>
        Seems like this user is not available anymore
      </Text>
    );
  }

  const send = () => {
    const written = text.current.trim();
    if (!written) return;
    const result = onSend(written);
    // The text stays in the field until it is being sent.
    if (!result) return;
    onMessageSent?.(result);
    field.current?.clear();
    text.current = '';
  };

  return (
    <View style={[styles.container, containerStyle]}>
      <Input
        placeholder="Start typing your message"
        spellCheck={false}
        {...rest}
        ref={field}
        multiline
        autoFocus={defaultValue !== ''}
        defaultValue={initial}
        value={value}
        onChangeText={typed => {
          text.current = typed;
          onChangeText?.(typed);
        }}
        accessoryRight={accessoryRight?.({ send })}
        style={[
          styles.field,
          { borderColor: theme['color-basic-15'], backgroundColor: theme['color-background-primary'] },
          style,
        ]}
        textStyle={[styles.text, textStyle]}
      />
    </View>
  );
});

const HIGHEST = 350;

const styles = StyleSheet.create({
  container: { flexGrow: 1, flexShrink: 1, maxHeight: HIGHEST },
  field: { minHeight: 36, borderRadius: 12, borderWidth: 1.5 },
  // A longer text scrolls, so that the send button stays on the screen.
  text: { maxHeight: HIGHEST - 3 },
  gone: { flex: 1, textAlign: 'center', padding: 16 },
});
