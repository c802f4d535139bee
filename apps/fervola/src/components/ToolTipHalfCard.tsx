import { Text } from '@fervola/design/text/Text';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { StyleSheet, View } from 'react-native';

type Props = { title?: string | null; message?: string | null };

/** What a line of the bill means, for the bottom sheet. */
export const ToolTipHalfCard = ({ title, message }: Props) => (
  <View testID="container">
    {!!title && (
      <Text testID="tool_tip_title" variant="body_B1_Bold" style={styles.title}>
        {title}
      </Text>
    )}
    {!!message && (
      <Text testID="tool_tip_descrp" variant="body_B2_Reg" color="text_Med_Emphasis">
        {message}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  // Leaves room for the sheet's close button.
  title: { width: '50%', marginTop: -scaleSize(20), marginBottom: 10 },
});
