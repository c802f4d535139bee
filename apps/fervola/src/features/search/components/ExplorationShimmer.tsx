import { RestaurantTileShimmer } from '@fervola/components/RestaurantTileShimmer';
import { Shimmer } from '@fervola/design/media/Shimmer';
import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';

/** The outline of results. */
export const ExplorationShimmer = () => (
  <View testID="explorationShimmer" style={styles.page}>
    <Shimmer height={16} width={220} />
    <Shimmer height={16} width={148} customShimmerStyle={styles.line} />
    <RestaurantTileShimmer count={3} />
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 16, backgroundColor: COLORS.light.background_Primary },
  line: { marginTop: 8 },
});
