import { Shimmer } from '@fervola/design/media/Shimmer';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import { ScrollView, StyleSheet, View } from 'react-native';

const DEALS = [0, 1, 2, 3, 4, 5];
const WIDTH = SCREEN_WIDTH - 30;

/** The outline of the catalogue while it loads. */
export const DealCatalogShimmer = () => (
  <ScrollView testID="dealCatalogShimmer" scrollEnabled={false} contentContainerStyle={styles.page}>
    <Shimmer height={200} width={WIDTH} customShimmerStyle={styles.banner} />
    <Shimmer height={60} width={WIDTH} customShimmerStyle={styles.banner} />
    {DEALS.map(deal => (
      <View key={deal} style={styles.deal}>
        <View style={styles.words}>
          <Shimmer height={18} width="80%" />
          <Shimmer height={12} width="40%" />
          <Shimmer height={12} width="55%" />
        </View>
        <Shimmer height={36} width={86} customShimmerStyle={styles.button} />
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 15, gap: 16 },
  banner: { borderRadius: 16 },
  deal: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: 8 },
  words: { flex: 1, gap: 8 },
  button: { borderRadius: 8 },
});
