import { logError } from '@chat/state/log';
import { memo } from 'react';
import { Linking, type StyleProp, type TextStyle } from 'react-native';
import { useChatKit } from './ChatKit';

async function open(url: string) {
  try {
    if (await Linking.canOpenURL(url)) await Linking.openURL(url);
  } catch (error) {
    logError(error);
  }
}

const underlined = { textDecorationLine: 'underline' } as const;

const RULES = [
  {
    type: 'url',
    style: underlined,
    onPress: (text: string) => open(/^https?:/i.test(text) ? text : `https://${text}`),
  },
  { type: 'email', style: underlined, onPress: (text: string) => open(`mailto:${text}`) },
  { type: 'phone', style: underlined, onPress: (text: string) => open(`tel:${text}`) },
] as const;

type Props = { text?: unknown; color?: string; style?: StyleProp<TextStyle> };

export const MessageViewTextMessage = memo(function MessageViewTextMessage({
  text,
  color = 'high',
  style,
}: Props) {
  const { ParsedText } = useChatKit();
  if (!text || typeof text !== 'string') return null;
  return (
    <ParsedText category="b2" color={color} selectable parse={RULES} style={style}>
      {text}
    </ParsedText>
  );
});
