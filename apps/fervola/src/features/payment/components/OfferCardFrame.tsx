import { COLORS } from '@fervola/design/theme/colors';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = {
  testID: string;
  /** Without it the card can't be pressed. */
  onPress?: () => void;
  hasMargin?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The white card on which a single offer stands. */
export const OfferCardFrame = ({ testID, onPress, hasMargin, style, children }: Props) => (
  <Pressable
    testID={testID}
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.card, hasMargin && styles.margin, style]}
  >
    {children}
  </Pressable>
);

const { border_Secondary, background_Primary } = COLORS.light;

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
  margin: { marginRight: 12 },
});
