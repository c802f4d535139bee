import { Text } from '@storefront/design/text/Text';
import type { StyleProp, TextStyle } from 'react-native';

export const ItemSeparator = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text category="b3" color="color-basic-30" style={style}>
    •
  </Text>
);
