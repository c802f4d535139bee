import { Text } from '@fervola/design/text/Text';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { isAndroid } from '@fervola/shell/platformFlags';
import type { StyleProp, TextStyle } from 'react-native';

type Props = { text?: string | null; size: number; style?: StyleProp<TextStyle> };

const fontFamily = isAndroid ? FONT_CONSTANTS.SACRAMENTO_REGULAR : FONT_CONSTANTS.SACRAMENTO;

/** A stamp across something that is sold out. */
export const SoldOutStamp = ({ text, size, style }: Props) => (
  <Text color="negative" style={[{ fontFamily, fontSize: size, lineHeight: size * 1.4 }, style]}>
    {text}
  </Text>
);
