import { Shimmer } from '@fervola/design/media/Shimmer';
import { COLORS } from '@fervola/design/theme/colors';
import { elevation } from '@platform/elevation';
import { StyleSheet, View } from 'react-native';

const GROUPS = [0, 1, 2];

/** Where the slots of a date will stand. */
export const DealSlotsShimmer = () => (
  <View testID="dealSlotsShimmer" style={styles.list}>
    <Shimmer width={113} height={18} />
    {GROUPS.map(group => (
      <View key={group} style={styles.card}>
        <Shimmer width={36} height={36} customShimmerStyle={styles.icon} />
        <View style={styles.lines}>
          <Shimmer width={40} height={18} />
          <Shimmer width={92} height={12} />
        </View>
        <View style={styles.end}>
          <Shimmer width={69} height={16} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 14 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 16,
    backgroundColor: COLORS.light.background_Primary,
    ...elevation(2),
  },
  icon: { borderRadius: 20 },
  lines: { flex: 3, gap: 6 },
  end: { flex: 2, alignItems: 'flex-end' },
});
