import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Shimmer } from '@fervola/design/media/Shimmer';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@fervola/shell/constants';
import { Picture } from '@platform/Picture';
import { StyleSheet, View } from 'react-native';
import type { GlimpsedRestaurant } from './data/glimpsedRestaurants';

const PLACES = [0, 1, 2, 3];

const Row = () => (
  <View style={styles.row}>
    {PLACES.map(place => (
      <View key={place} style={styles.item}>
        <Shimmer height={scaleSize(37)} width={scaleSize(37)} customShimmerStyle={styles.circle} />
        <Shimmer height={scaleSize(25)} width={scaleSize(67)} />
      </View>
    ))}
  </View>
);

/** The outline of a restaurant's page, with what the diner already saw of the restaurant on its tile. */
export const RestaurantDetailShimmer = ({ known }: { known?: GlimpsedRestaurant }) => (
  <View testID="restaurantDetailShimmer" style={styles.page}>
    <Shimmer height={WINDOW_HEIGHT / 2} width={WINDOW_WIDTH} customShimmerStyle={styles.media} />
    {!!known?.picture && (
      <Picture
        source={{ uri: formatCloudinaryUrl(known.picture, WINDOW_WIDTH) }}
        style={[styles.picture, styles.media]}
      />
    )}
    {known?.name ? (
      <View style={styles.names}>
        <Text variant="header_H3_Black" numberOfLines={2}>
          {known.name}
        </Text>
        <Text variant="body_B2_Reg" numberOfLines={1}>
          {known.locality}
        </Text>
      </View>
    ) : (
      <Shimmer height={scaleSize(60)} width="90%" customShimmerStyle={styles.bar} />
    )}
    <Row />
    <View style={styles.second}>
      <Row />
    </View>
    <View style={styles.divider} />
    <View style={styles.foot}>
      <Shimmer height={scaleSize(34)} width={scaleSize(52)} />
      <View style={styles.lines}>
        <Shimmer height={scaleSize(12)} width={0.5 * WINDOW_WIDTH} />
        <Shimmer height={scaleSize(12)} width={0.4 * WINDOW_WIDTH} />
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.light.background_Primary },
  media: { borderBottomLeftRadius: scaleSize(36), borderBottomRightRadius: scaleSize(36) },
  picture: { position: 'absolute', width: WINDOW_WIDTH, height: WINDOW_HEIGHT / 2 },
  names: { margin: 16, gap: 4 },
  bar: { alignSelf: 'center', marginVertical: 16, borderRadius: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  second: { marginTop: scaleSize(20) },
  item: { alignItems: 'center', gap: 6 },
  circle: { borderRadius: scaleSize(37) / 2 },
  divider: {
    width: '90%',
    height: 2,
    alignSelf: 'center',
    marginVertical: 20,
    backgroundColor: COLORS.light.divider,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: '5%' },
  lines: { gap: 8 },
});
