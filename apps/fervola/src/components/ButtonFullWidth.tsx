import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { DEFAULT_CONTAINER_MARGIN, WINDOW_WIDTH } from '@fervola/shell/constants';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = { title?: string; handleClick?: () => void; customContainerStyle?: StyleProp<ViewStyle> };

export const ButtonFullWidth = ({ title, handleClick, customContainerStyle }: Props) => (
  <Pressable
    testID="buttonFullWidthToggle"
    accessibilityRole="button"
    onPress={handleClick}
    style={[styles.button, customContainerStyle]}
  >
    <Text testID="buttonFullWidthTitle" variant="body_B1_Reg" style={styles.title}>
      {title}
    </Text>
  </Pressable>
);

const { dark } = COLORS;

const styles = StyleSheet.create({
  button: {
    width: WINDOW_WIDTH - 2 * DEFAULT_CONTAINER_MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 16,
    borderRadius: DEFAULT_CONTAINER_MARGIN / 1.5,
    backgroundColor: dark.background_Button_Primary,
  },
  title: { fontSize: 18, color: dark.background_Primary },
});
