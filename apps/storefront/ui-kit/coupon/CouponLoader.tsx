import { useTheme } from '@storefront/design/theme/useTheme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DEFAULT_VALUES } from './copies';
import { EdgeNotches } from './EdgeNotches';

/** The outline of a coupon while it loads. */
export function CouponLoader({ style }: { style?: StyleProp<ViewStyle> }) {
  const { value } = useTheme();
  const paper = value['color-background-primary'];
  const line = value['color-basic-15'];
  return (
    <View style={[styles.card, { backgroundColor: paper }, style]}>
      <View style={[styles.text, { backgroundColor: paper, borderColor: line }]} />
      <View style={[styles.panel, { backgroundColor: line }]}>
        <EdgeNotches style={{ backgroundColor: value['color-background-secondary'] }} />
      </View>
    </View>
  );
}

const RADIUS = DEFAULT_VALUES.COUPON_ROUND_RADIUS;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', height: 140, borderRadius: RADIUS },
  text: { flex: 1, borderWidth: 1, borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  panel: { width: 108, borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
});
