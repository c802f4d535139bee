import { fixedDrawing } from '@fervola/design/icons/drawing';
import { Text } from '@fervola/design/text/Text';
import { Path } from '@platform/Svg';
import { StyleSheet, View } from 'react-native';

/** A price tag that points left. */
export const DiscountTagShape = fixedDrawing(
  { width: 54, height: 17, viewBox: '0 0 50 17' },
  <Path
    fill="#C8F9E5"
    fillRule="evenodd"
    d="M.5 8.5L7.3.9Q7.7.5 8.3.5H47.5a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H8.3q-.6 0-1-.4zm3.3 0a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0-2.8 0z"
  />,
);

/** How much a deal takes off. */
export const DiscountTag = ({ text }: { text: string }) => (
  <View style={styles.tag}>
    <DiscountTagShape />
    <Text
      testID="discount-text"
      variant="discount_Subheader_S2"
      color="text_Highest_Emphasis"
      numberOfLines={1}
      style={styles.text}
    >
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { height: 17, justifyContent: 'center' },
  text: { position: 'absolute', left: 12 },
});
