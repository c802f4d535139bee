import { Text } from '@storefront/design/text/Text';
import { StyleSheet } from 'react-native';

/** The largest font scale, as the bar has a fixed height. */
export const LARGEST_TAB_TEXT = 1.3;

type Props = { text: string; focused: boolean };

export const TabText = ({ text, focused }: Props) => (
  <Text
    category="b3"
    weight={focused ? 'bold' : 'medium'}
    color={focused ? 'color-basic-alpha-75' : 'color-basic-alpha-45'}
    numberOfLines={1}
    maxFontSizeMultiplier={LARGEST_TAB_TEXT}
    style={styles.text}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({ text: { fontSize: 11, textAlign: 'center', flexShrink: 0 } });
