import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = {
  /** The number of vouchers, and their price. */
  summary?: string;
  savings?: string;
  label?: string | null;
  onPress: () => void;
};

/** The bar that leads on from a choice. */
export const ProceedBar = ({ summary, savings, label, onPress }: Props) => (
  <Pressable
    testID="proceedBar"
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
  >
    <View style={styles.left}>
      {!!summary && (
        <Text variant="body_B2_Bold" color="text_Button_Primary" numberOfLines={1} style={styles.summary}>
          {summary}
        </Text>
      )}
      {!!savings && (
        <View style={styles.chip}>
          <Text variant="captionText" color="positive" numberOfLines={1}>
            {savings}
          </Text>
        </View>
      )}
    </View>
    <Text variant="body_B2_Bold" color="text_Button_Primary">
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 52,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 14,
    backgroundColor: COLORS.light.positive,
  },
  pressed: { opacity: 0.8 },
  left: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  summary: { flexShrink: 1 },
  chip: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: COLORS.light.background_Primary,
  },
});
