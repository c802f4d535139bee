import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { Picture } from '@platform/Picture';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  type FeaturedRestaurant,
  type FeaturedStyles,
  featuredContext,
  openFeatured,
  serverStyle,
} from '../../logic/featured';
import { BottomShade } from './BottomShade';
import { FeaturedOfferCallout } from './FeaturedOfferCallout';
import { ON_PICTURE } from './FeaturedRestaurantCard';
import { OpenArrow } from './OpenArrow';

type Props = {
  cardDimension: { width: number; height: number };
  data: FeaturedRestaurant;
  widgetStyles: FeaturedStyles;
  index: number;
  dataLength: number;
  isSingleBanner?: boolean;
  isInViewport: boolean;
  /** The widget's position, counted from 1. */
  verticalPosition: number;
  collectionAnalyticsCommonKeyMap: Record<string, string | number | undefined>;
  /** The carousel's active slide; a single banner has none. */
  currentIndex?: number;
};

const SHADE = [0.1, 0.5, 0.7, 0.8] as const;
const { COLLECTION_DETAILS } = LOG_SCREEN_NAME;

/** One advertised restaurant of a collection. */
export function FeaturedCollectionCard({
  cardDimension,
  data,
  widgetStyles,
  index,
  dataLength,
  isSingleBanner = false,
  isInViewport,
  verticalPosition,
  collectionAnalyticsCommonKeyMap,
  currentIndex,
}: Props) {
  const { itemSpacing, dynamicTextLineSpacing } = widgetStyles;
  const { resturantName: name } = data;
  const lineSpacing = { marginBottom: dynamicTextLineSpacing ?? 0 };
  const words = { maxWidth: cardDimension.width * 0.8 };
  const context = () =>
    featuredContext(data, { ...collectionAnalyticsCommonKeyMap, ohp: getPosition(currentIndex) });

  // The slides of a carousel are reported by the carousel.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the banner comes into sight.
  useEffect(() => {
    if (!isSingleBanner || !isInViewport || !data.isPromoted) return;
    logImpression(EVENTS.AD_COLLECTION_ITEM_VIEW, {
      screen: COLLECTION_DETAILS,
      position: verticalPosition,
      context: context(),
    });
  }, [isInViewport]);

  function press() {
    openFeatured(data);
    if (!data.isPromoted) return;
    logClickEvent(EVENTS.AD_COLLECTION_ITEM_CLICK, {
      screen: COLLECTION_DETAILS,
      position: verticalPosition,
      context: context(),
    });
  }

  return (
    <Pressable
      testID="featuredCollectionCard"
      accessibilityRole="link"
      accessibilityLabel={name ?? 'Restaurant'}
      onPress={press}
      style={[
        styles.card,
        cardDimension,
        serverStyle(widgetStyles.cardContainerStyles),
        !!itemSpacing && index === dataLength - 1 && { marginRight: itemSpacing },
        !!itemSpacing && index === 0 && { marginLeft: itemSpacing },
        isSingleBanner && serverStyle(widgetStyles.imageContainerStyle),
      ]}
    >
      <Picture
        source={{ uri: formatCloudinaryUrl(data.restImageUrl, cardDimension.width) }}
        style={StyleSheet.absoluteFill}
      />
      <BottomShade locations={widgetStyles.gradientLocationArray} fallback={SHADE} />
      <FeaturedOfferCallout offerText={data.offerText} offerCalloutStyles={widgetStyles.offerCalloutStyles} />
      <View style={styles.words}>
        {!!data.description && (
          <Text variant="body_B3_Reg" customColor={ON_PICTURE} numberOfLines={1} style={[words, lineSpacing]}>
            {data.description}
          </Text>
        )}
        <Text variant="header_H5" customColor={ON_PICTURE} numberOfLines={2} style={[words, lineSpacing]}>
          {name}
        </Text>
        <Text variant="body_B3_Reg" customColor={ON_PICTURE} numberOfLines={1} style={words}>
          {data.restaurantLocality}
        </Text>
      </View>
      <OpenArrow name={name} onPress={press} style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', borderRadius: 16, overflow: 'hidden' },
  words: { marginTop: 'auto', padding: 12 },
  arrow: { position: 'absolute', right: 12, bottom: 12 },
});
