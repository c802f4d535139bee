import { Shimmer } from '@fervola/design/media/Shimmer';
import { StyleSheet, View } from 'react-native';

const LINES = [
  { height: 16, width: 180 },
  { height: 14, width: 124 },
  { height: 12, width: 148 },
  { height: 12, width: 112 },
];

/** Where restaurants will stand. */
export const RestaurantTileShimmer = ({ count = 3 }: { count?: number }) =>
  Array.from({ length: count }, (_, tile) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a place is its number.
    <View key={tile} testID="restaurantTileShimmerId" style={styles.tile}>
      <Shimmer height={240} customShimmerStyle={styles.media} />
      {LINES.map(line => (
        <Shimmer key={line.width} {...line} customShimmerStyle={styles.line} />
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  tile: { marginBottom: 32 },
  media: { borderRadius: 16, marginVertical: 18 },
  line: { marginBottom: 6 },
});
