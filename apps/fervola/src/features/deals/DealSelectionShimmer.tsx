import { Shimmer } from '@fervola/design/media/Shimmer';
import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';
import { DealSlotsShimmer } from './components/DealSlotsShimmer';

const DATES = [0, 1, 2, 3, 4, 5, 6];

/** Where a deal will stand, with its dates and slots. */
export const DealSelectionShimmer = () => (
  <View testID="dealSelectionShimmer" style={styles.page}>
    <Shimmer width={260} height={18} />
    <View style={styles.card}>
      <View style={[styles.row, styles.price]}>
        <View style={styles.lines}>
          <Shimmer width={125} height={18} />
          <View style={styles.fees}>
            <Shimmer width={60} height={18} />
            <Shimmer width={60} height={18} />
          </View>
        </View>
        <Shimmer width={95} height={32} customShimmerStyle={styles.button} />
      </View>
      <View style={styles.row}>
        <Shimmer width={105} height={18} />
        <Shimmer width={10} height={18} />
      </View>
    </View>
    <View style={styles.card}>
      <Shimmer width={160} height={18} />
      <View style={styles.dates}>
        {DATES.map(date => (
          <View key={date} style={styles.date}>
            <Shimmer width={30} height={16} />
            <Shimmer width={40} height={18} />
          </View>
        ))}
      </View>
      <DealSlotsShimmer />
    </View>
  </View>
);

const { background_Primary, background_Secondary, border_Tertiary, divider } = COLORS.light;

const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, padding: 16, overflow: 'hidden', backgroundColor: background_Secondary },
  card: { gap: 16, padding: 16, borderRadius: 16, overflow: 'hidden', backgroundColor: background_Primary },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { paddingBottom: 16, borderBottomWidth: 1, borderColor: divider },
  lines: { gap: 8 },
  fees: { flexDirection: 'row', gap: 8 },
  button: { borderRadius: 8 },
  dates: { flexDirection: 'row', gap: 8 },
  date: {
    width: 60,
    height: 70,
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: border_Tertiary,
  },
});
