import { RestaurantTileShimmer } from '@fervola/components/RestaurantTileShimmer';
import { Shimmer } from '@fervola/design/media/Shimmer';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { StyleSheet, View } from 'react-native';
import { EasyFilterShimmer } from '../../EasyFilterShimmer';

type Props = {
  homeBaseLoading: boolean;
  homeListingLoading: boolean;
  /** The next page loads, so the outline leaves the filters out. */
  endDataFetch: boolean;
};

const CIRCLES = [1, 2, 3, 4, 5];

/** The outline of the parts of the home that still load. */
export const HomeFooterLoader = ({ homeBaseLoading, homeListingLoading, endDataFetch }: Props) => (
  <View style={styles.footer}>
    {homeBaseLoading && (
      <>
        <Shimmer height={scaleSize(48)} width={scaleSize(340)} customShimmerStyle={styles.masthead} />
        <Shimmer height={scaleSize(130)} width={scaleSize(340)} customShimmerStyle={styles.banner} />
        <View style={styles.circles}>
          {CIRCLES.map(circle => (
            <Shimmer key={circle} height={CIRCLE} width={CIRCLE} customShimmerStyle={styles.circle} />
          ))}
        </View>
        <Shimmer height={23} width={190} customShimmerStyle={styles.title} />
        <Shimmer height={12} width={217} customShimmerStyle={styles.subtitle} />
        <View style={styles.tiles}>
          <Shimmer height={210} width={300} customShimmerStyle={styles.tile} />
          <Shimmer height={210} width={300} customShimmerStyle={styles.tile} />
        </View>
        <Shimmer height={20} width={160} customShimmerStyle={[styles.text, styles.firstText]} />
        <Shimmer height={14} width={169} customShimmerStyle={styles.text} />
        <Shimmer height={14} width={147} customShimmerStyle={styles.text} />
      </>
    )}
    {homeListingLoading && (
      <>
        {!endDataFetch && <EasyFilterShimmer />}
        <View style={styles.listing}>
          <RestaurantTileShimmer count={2} />
        </View>
      </>
    )}
  </View>
);

const CIRCLE = scaleSize(60);

const styles = StyleSheet.create({
  footer: { paddingVertical: 16, overflow: 'hidden', backgroundColor: COLORS.light.background_Primary },
  masthead: { alignSelf: 'center', marginTop: scaleSize(20), borderRadius: 12 },
  banner: { alignSelf: 'center', marginTop: 16, borderRadius: 24 },
  circles: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 24 },
  circle: { borderRadius: CIRCLE },
  title: { marginTop: 32, marginLeft: 16, borderRadius: 4 },
  subtitle: { marginTop: 6, marginLeft: 16, borderRadius: 4 },
  tiles: { flexDirection: 'row', gap: 16, marginTop: 20, marginLeft: 16 },
  tile: { borderRadius: 20 },
  text: { marginTop: 10, marginLeft: 20, borderRadius: 20 },
  firstText: { marginTop: 30 },
  listing: { paddingHorizontal: 16 },
});
