import { SmartList } from '@fervola/components/SmartList';
import { WidgetHeader } from '@fervola/components/WidgetHeader';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { asAd, EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { getRestroWishlisted } from '@fervola/shell/analytics/wishlisting';
import { RX_TILE_ASPECT_RATIO, RX_TILE_SCALE } from '@fervola/shell/constants';
import { getIdFromLink } from '@fervola/shell/deeplinks';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { memo, useEffect, useMemo, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { LayoutHeader } from '../../logic/layoutCard';
import { adText, type RestaurantInfo, type TileMedia, type TileOffers } from '../../logic/restaurantTile';
import { RestaurantTile } from '../../RestaurantTile';

type Restaurant = RestaurantInfo & {
  mediaFiles?: readonly (TileMedia | null)[] | null;
  offerInfoV2?: TileOffers | null;
  cta?: { link?: string | null } | null;
};

type Props = {
  data?: readonly (Restaurant | null)[] | null;
  header?: LayoutHeader | null;
  showMore: boolean;
  verticalPosition: number;
  widgetType?: string | null;
  isInViewport: boolean;
};

const { FV_HOME } = LOG_SCREEN_NAME;

/** A restaurant with only one picture and without its highlights, for a small tile. */
const shorten = (restaurant: Restaurant | null): Restaurant[] =>
  restaurant
    ? [{ ...restaurant, mediaFiles: restaurant.mediaFiles?.slice(0, 1), vendorHighlights: undefined }]
    : [];

/** Restaurants around the diner, side by side. */
export const NearbyRestaurantsWidget = memo(function NearbyRestaurantsWidget(props: Props) {
  const { data, header, showMore, verticalPosition, widgetType, isInViewport } = props;
  const restaurants: Restaurant[] = useMemo(() => (data ?? []).flatMap(shorten), [data]);
  const title = header?.title || undefined;
  const wt = title ?? widgetType ?? undefined;
  const isSeen = useRef(false);
  const lastTold = useRef<number | undefined>(undefined);

  function tellRestaurant(restaurant: Restaurant, index: number, wishlisted: unknown) {
    const { id, isPromoted } = restaurant;
    const context = isPromoted
      ? adText(restaurant, [{ ovp: verticalPosition, wt, cndid: id, wishlisted: restaurant.isFavourite }])
      : convertJsonToString({ wt, restaurant_id: id ?? undefined, verticalPosition, wishlisted });
    const event = asAd(EVENTS.COLLECTION_WIDGET_ITEM_VIEW, isPromoted);
    logImpression(event, { screen: FV_HOME, position: getPosition(index), context });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, the first time it is in sight.
  useEffect(() => {
    if (!isInViewport || isSeen.current) return;
    isSeen.current = true;
    logImpression(EVENTS.COLLECTION_WIDGET_VIEW, {
      screen: FV_HOME,
      position: verticalPosition,
      context: wt,
    });
    const first = restaurants[0] ?? {};
    tellRestaurant(first, 0, first.isFavourite ?? undefined);
    lastTold.current = 0;
    if (showMore)
      logImpression(EVENTS.COLLECTION_WIDGET_SEE_ALL, {
        screen: FV_HOME,
        position: verticalPosition,
        context: wt,
      });
  }, [isInViewport]);

  const tellFirst = useRef((_index: number | undefined, _first: Restaurant | undefined) => {});
  tellFirst.current = (index, first) => {
    if (index === undefined || !first || !isSeen.current || index === lastTold.current) return;
    tellRestaurant(first, index, getRestroWishlisted(first.isFavourite).wishlisted);
    lastTold.current = undefined;
  };

  function openAll() {
    const link = header?.action?.link;
    if (!link) return;
    const w = `${title ?? widgetType ?? ''}_see-all`;
    const collectionInfo = { sn: AppGlobals.currentScreen, w, cid: getIdFromLink(link), title };
    handleNavigation(link, undefined, undefined, false, { collectionInfo });
    logClickEvent(EVENTS.COLLECTION_WIDGET_SEE_ALL_CLICK, {
      screen: FV_HOME,
      position: verticalPosition,
      context: wt,
    });
  }

  if (!data) return null;
  return (
    <View>
      <WidgetHeader
        testID="restaurantNearWidgetId"
        title={title}
        subtitle={header?.subtitle}
        titleTextVariant={getVariant(header?.headerStyling?.titleFontName, 'header_H5')}
        titleTextStyle={[styles.title, header?.headerStyling?.titleStyle as StyleProp<TextStyle>]}
        subtitleTextVariant="body_B2_Med"
        showMore={showMore}
        ctaText={header?.action?.text}
        showSeparator={header?.headerStyling?.showSeparator}
        onCtaPressed={openAll}
      />
      <SmartList
        testID="nearByRestaurantItemId"
        horizontal
        dataList={restaurants}
        dependencies={[data]}
        keyExtractor={({ id }, index) => id ?? String(index)}
        parentContainerStyle={styles.list}
        onViewRestaurantViewableItemsChanged={(index, _type, _viewable, first) =>
          tellFirst.current(index, first)
        }
        renderItem={({ item, index }) => (
          <RestaurantTile
            info={item}
            ctaLink={item.cta?.link}
            mediaArr={item.mediaFiles}
            offers={item.offerInfoV2}
            scale={RX_TILE_SCALE}
            imageAspectRatio={RX_TILE_ASPECT_RATIO}
            isHorizontal
            homeNearByWidget
            sourceScreen={FV_HOME}
            clickedIndex={index}
            analyticsContext={wt}
            widgetVerticalPos={verticalPosition}
            containerStyle={styles.tile}
          />
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  title: { marginRight: 3 },
  list: { paddingHorizontal: 11 },
  tile: { marginTop: 0, marginBottom: 20, marginHorizontal: 6 },
});
