import { elevation } from '@platform/elevation';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useChatKit } from './ChatKit';
import { ChatMessageInputView } from './ChatMessageInputView';
import { type ConversationFooterProps, useChatRenderer } from './ChatRenderContext';

type Props = ConversationFooterProps & { style?: StyleProp<ViewStyle> };

/** The bar below the messages. */
export function ChatConversationFooter({ style, ...input }: Props) {
  const { value: theme } = useChatKit().useTheme();
  const { renderConversationInput: Input = ChatMessageInputView } = useChatRenderer();
  return (
    <View style={[styles.bar, elevation(4), { backgroundColor: theme['color-background-primary'] }, style]}>
      <Input {...input} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: 'row', padding: 12 } });
