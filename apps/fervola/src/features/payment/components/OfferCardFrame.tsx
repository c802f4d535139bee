import { COLORS } from '@fervola/design/theme/colors';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = {
  testID: string;
  /** Without a handler the card can't be pressed. */
  onPress?: () => void;
  hasMargin?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The white card behind a single offer. */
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
const RADIUS = 20;

/** The style of a background that fills the card. */
export const CARD_FILL = { ...StyleSheet.absoluteFill, borderRadius: RADIUS - 1 };

const styles = StyleSheet.create({
  // Not clipped, as the emoji reach over the card's edges.
  card: {
    borderWidth: 1,
    borderRadius: RADIUS,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
    boxShadow: '0px 2px 8px rgba(0,0,0,0.08)',
  },
  margin: { marginRight: 12 },
});
