import { Shimmer } from '@fervola/design/media/Shimmer';
import { StyleSheet, View } from 'react-native';

const ROWS = [0, 1, 2, 3, 4];
const LINES = [175, 140, 100];

/** The outline of suggestions. */
export const SuggestionShimmer = () => (
  <View testID="suggestionShimmer" style={styles.list}>
    {ROWS.map(row => (
      <View key={row} style={styles.row}>
        <View style={styles.lines}>
          {LINES.map(width => (
            <Shimmer key={width} height={18} width={width} />
          ))}
        </View>
        <Shimmer height={70} width={70} customShimmerStyle={styles.picture} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 24, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  lines: { gap: 8 },
  picture: { borderRadius: 8 },
});
