import { WidgetHeader } from '@fervola/components/WidgetHeader';
import { COLORS } from '@fervola/design/theme/colors';
import { RestaurantTile } from '@fervola/features/home/RestaurantTile';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { getRestroWishlisted } from '@fervola/shell/analytics/wishlisting';
import { RX_TILE_ASPECT_RATIO, RX_TILE_SCALE, VIEWABILITY_CONFIG } from '@fervola/shell/constants';
import { useOnMount } from '@platform/useOnMount';
import { useState } from 'react';
import { FlatList, type ListViewToken, StyleSheet, View } from 'react-native';
import { type PageWidgetOf, restaurantContext } from '../logic/restaurantPage';

type Widget = PageWidgetOf<'GridWidget_SimilarMervanYelvoRestaurants'>;
type Entry = NonNullable<NonNullable<Widget['restaurants']>[number]>;
type Props = { data: Widget; restaurantId?: string };

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;

/** Similar restaurants. */
export function SimilarRestaurantsWidget({ data, restaurantId }: Props) {
  const title = data.header?.title;
  const restaurants = data.restaurants?.filter(entry => entry?.info) as Entry[] | undefined;

  // The list takes its listeners once, when it mounts.
  const [pairs] = useState(() => [
    {
      viewabilityConfig: VIEWABILITY_CONFIG,
      onViewableItemsChanged({ changed: [first] }: { changed: ListViewToken[] }) {
        if (!first) return;
        const { id, isFavourite } = (first.item as Entry).info ?? {};
        const { SIMILAR_RESTROS_SCROLL, TITLED_SIMILAR_RESTROS } = EVENTS;
        logImpression(title ? TITLED_SIMILAR_RESTROS(title, 'scroll') : SIMILAR_RESTROS_SCROLL, {
          screen: RESTAURANT_DETAIL,
          position: getPosition(first.index ?? undefined),
          context: convertJsonToString({
            restaurant_id: restaurantId,
            similarRestaurantId: id ?? undefined,
            ...getRestroWishlisted(isFavourite),
          }),
        });
      },
    },
  ]);

  useOnMount(() => {
    const event = title ? EVENTS.TITLED_SIMILAR_RESTROS(title, 'view') : EVENTS.SIMILAR_RESTROS_VIEW;
    logImpression(event, { screen: RESTAURANT_DETAIL, context: restaurantContext(restaurantId) });
  });

  return (
    <View style={styles.rail}>
      <WidgetHeader title={title ?? ''} titleTextVariant="header_H4" numberOfLines={0} />
      <FlatList
        horizontal
        data={restaurants}
        keyExtractor={({ info }, index) => info?.id ?? String(index)}
        showsHorizontalScrollIndicator={false}
        viewabilityConfigCallbackPairs={pairs}
        contentContainerStyle={styles.tiles}
        renderItem={({ item, index }) => (
          <SimilarRestaurantTile
            data={item}
            isHorizontal
            restaurantId={restaurantId}
            index={index}
            title={title ?? undefined}
          />
        )}
      />
    </View>
  );
}

type TileProps = {
  data: Entry;
  isHorizontal: boolean;
  restaurantId?: string;
  index: number;
  title?: string;
};

const SimilarRestaurantTile = ({ data: { info, cta }, index, ...rest }: TileProps) => (
  <RestaurantTile
    {...rest}
    mediaArr={info?.mediaFiles}
    offers={info?.offerInfoV2}
    info={{ ...info, distance: info?.locationInfo?.distanceString, vendorHighlights: undefined }}
    scale={RX_TILE_SCALE}
    imageAspectRatio={RX_TILE_ASPECT_RATIO}
    containerStyle={styles.tile}
    ctaLink={cta?.link ?? ''}
    sourceScreen={RESTAURANT_DETAIL}
    clickedIndex={index}
  />
);

const styles = StyleSheet.create({
  rail: { paddingBottom: 40, backgroundColor: COLORS.light.background_Secondary },
  tiles: { paddingHorizontal: 10 },
  tile: { marginHorizontal: 6, marginBottom: 0 },
});
