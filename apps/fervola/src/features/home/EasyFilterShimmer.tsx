import { Shimmer } from '@fervola/design/media/Shimmer';
import { StyleSheet, View } from 'react-native';

const CHIPS = [1, 2, 3, 4, 5];

/** Where the chips of a filter bar will stand. */
export const EasyFilterShimmer = () => (
  <View style={styles.row}>
    {CHIPS.map(chip => (
      <Shimmer key={chip} height={32} width={94} customShimmerStyle={styles.chip} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginVertical: 16, paddingHorizontal: 16, overflow: 'hidden' },
  chip: { borderRadius: 16 },
});
