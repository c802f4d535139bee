import { Shimmer } from '@fervola/design/media/Shimmer';
import { COLORS } from '@fervola/design/theme/colors';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@fervola/shell/constants';
import { ScrollView, StyleSheet, View } from 'react-native';

const TILES = [0, 1];

/** The outline of the page while it loads. */
export const PayBillLandingShimmer = () => (
  <ScrollView testID="payBillLandingShimmer" style={styles.page}>
    <Shimmer height={0.4 * WINDOW_HEIGHT} width={WINDOW_WIDTH} />
    <View style={styles.section}>
      <Shimmer height={48} width="90%" customShimmerStyle={styles.search} />
      <Shimmer height={25} width={200} customShimmerStyle={styles.line} />
      <View style={styles.row}>
        {TILES.map(tile => (
          <View key={tile} style={styles.tile}>
            <Shimmer height={210} width={310} customShimmerStyle={styles.rounded} />
            <Shimmer height={16} width={180} />
            <Shimmer height={14} width={124} />
            <Shimmer height={40} width={300} customShimmerStyle={styles.rounded} />
          </View>
        ))}
      </View>
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.light.background_Primary },
  section: {
    marginTop: -50,
    paddingTop: 24,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.light.background_Primary,
  },
  search: { alignSelf: 'center', borderRadius: 12 },
  line: { margin: 16 },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16 },
  tile: { gap: 8 },
  rounded: { borderRadius: 16 },
});
