import { StarBgIcon } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { getCustomFontColor } from '@fervola/design/utilities/getCustomFontColor';
import { Picture } from '@platform/Picture';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  type FeaturedRestaurant,
  type FeaturedStyles,
  openFeatured,
  serverStyle,
} from '../../logic/featured';
import { BottomShade } from './BottomShade';
import { OpenArrow } from './OpenArrow';

type Props = Pick<FeaturedStyles, 'gradientLocationArray' | 'cardContainerStyles'> & {
  restaurantData: FeaturedRestaurant;
  index: number;
  featuredCardStyles?: FeaturedStyles['cardStyles'];
  onCardPress: (index: number, restaurant: FeaturedRestaurant) => void;
};

const SHADE = [0.1, 0.2, 0.65, 0.75] as const;

/** A restaurant with a picture of its own, as large as a poster. */
export function FeaturedRestaurantCard({
  restaurantData: restaurant,
  index,
  featuredCardStyles,
  gradientLocationArray,
  cardContainerStyles,
  onCardPress,
}: Props) {
  const width = featuredCardStyles?.width || 278.4;
  const height = featuredCardStyles?.height || 320;
  const { resturantName: name, offerText } = restaurant;

  function press() {
    openFeatured(restaurant);
    onCardPress(index, restaurant);
  }

  return (
    <Pressable
      testID="featuredRestaurantCard"
      accessibilityRole="link"
      accessibilityLabel={name ?? 'Restaurant'}
      onPress={press}
      style={[styles.card, { width, height }, serverStyle(cardContainerStyles)]}
    >
      <Picture
        source={{ uri: formatCloudinaryUrl(restaurant.restImageUrl, width) }}
        style={StyleSheet.absoluteFill}
      />
      <BottomShade locations={gradientLocationArray} fallback={SHADE} />
      <View style={styles.words}>
        {!!offerText && (
          <View style={styles.offer}>
            <StarBgIcon style={styles.star} />
            <Text variant="discount_Header_H2" customColor={ON_PICTURE}>
              {offerText}
            </Text>
          </View>
        )}
        <Text variant="header_H4" customColor={ON_PICTURE} numberOfLines={2}>
          {name}
        </Text>
        <View style={styles.row}>
          <Text variant="body_B2_Reg" customColor={ON_PICTURE} numberOfLines={1} style={styles.locality}>
            {restaurant.restaurantLocality}
          </Text>
          <OpenArrow name={name} onPress={press} />
        </View>
      </View>
    </Pressable>
  );
}

export const ON_PICTURE = getCustomFontColor(
  COLORS.dark.text_Highest_Emphasis,
  COLORS.light.text_Highest_Emphasis,
);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-end',
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: COLORS.custom.background_Tertiary,
  },
  words: { padding: 16, gap: 4 },
  offer: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center', width: 132, height: 60 },
  star: { position: 'absolute' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  locality: { flexShrink: 1 },
});
