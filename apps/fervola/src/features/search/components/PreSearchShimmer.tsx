import { Shimmer } from '@fervola/design/media/Shimmer';
import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';

const FOUR = [0, 1, 2, 3];
const EIGHT = [...FOUR, 4, 5, 6, 7];

/** The outline of the search's first page. */
export const PreSearchShimmer = () => (
  <View testID="preSearchShimmer" style={styles.page}>
    <View style={styles.block}>
      <Shimmer height={14} width={159} />
      <View style={styles.row}>
        {FOUR.map(chip => (
          <Shimmer key={chip} height={35} width={99} customShimmerStyle={styles.chip} />
        ))}
      </View>
    </View>
    <View style={styles.block}>
      <Shimmer height={14} width={159} />
      <View style={[styles.row, styles.oneLine]}>
        {FOUR.map(tile => (
          <View key={tile} style={styles.tile}>
            <Shimmer height={112} width={92} customShimmerStyle={styles.picture} />
            <Shimmer height={13} width={71} />
            <Shimmer height={13} width={56} />
            <Shimmer height={11} width={37} />
          </View>
        ))}
      </View>
    </View>
    <View style={styles.block}>
      <Shimmer height={14} width={159} />
      <View style={[styles.row, styles.spread]}>
        {EIGHT.map(tile => (
          <View key={tile} style={styles.smallTile}>
            <Shimmer height={37} width={37} customShimmerStyle={styles.round} />
            <Shimmer height={25} width={67} customShimmerStyle={styles.label} />
          </View>
        ))}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, gap: 8, overflow: 'hidden' },
  block: { gap: 16, padding: 16, backgroundColor: COLORS.light.background_Primary },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  oneLine: { flexWrap: 'nowrap' },
  spread: { justifyContent: 'space-evenly' },
  chip: { borderRadius: 50 },
  tile: { gap: 6 },
  picture: { borderRadius: 16 },
  smallTile: { alignItems: 'center', gap: 8 },
  round: { borderRadius: 20 },
  label: { borderRadius: 8 },
});
