import { RestaurantTileShimmer } from '@fervola/components/RestaurantTileShimmer';
import { Shimmer } from '@fervola/design/media/Shimmer';
import { StyleSheet, View } from 'react-native';
import { EasyFilterShimmer } from './EasyFilterShimmer';

/** Where a collection will stand. */
export const CollectionDetailsShimmer = ({ showCollection = true }: { showCollection?: boolean }) => (
  <View testID="collectionDetailsShimmer" style={styles.page}>
    {showCollection && <Shimmer height={210} width={380} customShimmerStyle={styles.masthead} />}
    <EasyFilterShimmer />
    <View style={styles.tiles}>
      <RestaurantTileShimmer count={2} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  masthead: { alignSelf: 'center', borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  tiles: { paddingHorizontal: 16 },
});
