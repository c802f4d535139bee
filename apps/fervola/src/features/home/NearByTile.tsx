import { HeartComponent } from '@fervola/components/HeartComponent';
import { Text } from '@fervola/design/text/Text';
import { openRestaurant } from '@fervola/features/restaurant/data/glimpsedRestaurants';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NearByTileImage } from './components/NearByTileImage';

type Words = string | null;
type Props = {
  nearbyResId?: Words;
  name?: Words;
  imageSrc?: Words;
  offerTitle?: Words;
  distance?: Words;
  locality?: Words;
  cta?: { link?: Words } | null;
  index?: number;
  isFavourite?: boolean | null;
  width: number;
  height: number;
  customStyle?: StyleProp<ViewStyle>;
  /** Replaces the tile's own event for a press. */
  logEvent?: () => void;
  sourceScreen?: string;
};

/** A restaurant as a small square. */
export function NearByTile({
  nearbyResId,
  name,
  imageSrc,
  offerTitle,
  distance,
  locality,
  cta,
  index,
  isFavourite,
  width,
  height,
  customStyle,
  logEvent,
  sourceScreen = LOG_SCREEN_NAME.SEARCH_LANDING,
}: Props) {
  function tellSearch() {
    const context = {
      id: nearbyResId || undefined,
      globalSearchId: AppGlobals.globalSearchTrackingId,
      fervolaSearchId: AppGlobals.fervolaSearchTrackingId,
    };
    logClickEvent(EVENTS.SEARCH_NEARBY_RX_CLICK, {
      screen: LOG_SCREEN_NAME.SEARCH_LANDING,
      position: getPosition(index),
      context: convertJsonToString(context),
    });
  }

  function press() {
    if (!cta?.link) return;
    openRestaurant(cta.link, { name, locality, picture: imageSrc });
    (logEvent ?? tellSearch)();
  }

  const line = { maxWidth: width };
  return (
    <Pressable
      testID="nearByTile"
      accessibilityRole="link"
      accessibilityLabel={name ?? 'Restaurant'}
      onPress={press}
      style={customStyle}
    >
      <NearByTileImage
        width={width}
        height={height}
        imageSrc={imageSrc}
        offerOverlayTitle={offerTitle}
        customImageStyles={styles.image}
        offerOverlayCustomStyle={styles.offer}
      />
      <Text variant="body_B1_Med" color="text_High_Emphasis" numberOfLines={1} style={[styles.name, line]}>
        {name}
      </Text>
      {!!distance && (
        <Text variant="body_B3_Reg" color="text_Low_Emphasis">
          {distance}
        </Text>
      )}
      {!!locality && (
        <Text variant="body_B3_Reg" color="text_Med_Emphasis" numberOfLines={1} style={line}>
          {locality}
        </Text>
      )}
      <View style={styles.heart}>
        <HeartComponent
          isFavorite={isFavourite}
          restaurantId={nearbyResId}
          indexOfRxInListing={index}
          sourceScreen={sourceScreen}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  image: { borderRadius: 12 },
  offer: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
  name: { marginTop: 8 },
  heart: { position: 'absolute', top: 8, right: 4 },
});
