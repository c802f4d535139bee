import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';

const ROWS = ['first', 'second', 'third'];

export const StoresResultsLoading = () => (
  <View style={styles.page}>
    <Shimmer width={120} height={24} style={styles.rounded} />
    {ROWS.map(row => (
      <View key={row} style={styles.row}>
        <Shimmer width={96} height={96} style={styles.rounded} />
        <View style={styles.lines}>
          <Shimmer width="70%" height={16} style={styles.rounded} />
          <Shimmer width="50%" height={12} style={styles.rounded} />
          <Shimmer width="60%" height={12} style={styles.rounded} />
          <Shimmer width="30%" height={12} style={styles.rounded} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, gap: 24 },
  rounded: { borderRadius: 8 },
  row: { flexDirection: 'row', gap: 16 },
  lines: { flex: 1, justifyContent: 'center', gap: 10 },
});
