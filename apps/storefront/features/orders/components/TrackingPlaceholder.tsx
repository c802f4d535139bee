import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';
import { ORDER_JOURNEY } from '../logic/orderJourney';

/** The outline of the tracking while the order loads. */
export function TrackingPlaceholder() {
  const widths = useIsDesktop() ? (['60%', '50%'] as const) : (['80%', '70%'] as const);
  return (
    <>
      <View style={styles.row}>
        <Shimmer width={40} height={40} style={styles.bar} />
        <View style={styles.texts}>
          <Shimmer width={80} height={16} style={styles.bar} />
          <Shimmer width={150} height={8} style={styles.bar} />
        </View>
        <Shimmer width={40} height={40} style={styles.circle} />
      </View>
      <Divider />
      {ORDER_JOURNEY.map(({ key }, index) => (
        <View key={key} style={styles.row}>
          <Shimmer width={16} height={16} style={styles.circle} />
          <Shimmer width={widths[index % 2]} height={16} style={styles.bar} />
        </View>
      ))}
      <Shimmer width="25%" height={16} style={styles.bar} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 8 },
  bar: { borderRadius: 8 },
  circle: { borderRadius: 20 },
});
