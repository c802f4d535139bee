import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { RX_TILE_ASPECT_RATIO, RX_TILE_SCALE } from '@fervola/shell/constants';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { logStackedTileClick, type StackedPlace, type StackedRestaurant } from '../../logic/stacked';
import { RestaurantTile } from '../../RestaurantTile';

type Props = StackedPlace & {
  item: StackedRestaurant;
  indexPos: number;
  analyticsContext?: string;
  sourceScreen: string;
};

/** A restaurant's tile in one of the widget's tabs. */
export const StackedRestaurantTile = memo(function StackedRestaurantTile({
  item,
  indexPos,
  analyticsContext,
  sourceScreen,
  ...place
}: Props) {
  const info = item.info ?? {};
  return (
    <RestaurantTile
      info={{ ...info, vendorHighlights: undefined }}
      ctaLink={item.cta?.link}
      mediaArr={info.mediaFiles?.slice(0, 1)}
      offers={info.offerInfoV2}
      scale={RX_TILE_SCALE}
      imageAspectRatio={RX_TILE_ASPECT_RATIO}
      isHorizontal
      homeNearByWidget
      sourceScreen={sourceScreen || LOG_SCREEN_NAME.FV_HOME}
      clickedIndex={indexPos}
      analyticsContext={analyticsContext}
      widgetVerticalPos={place.widgetVerticalPos}
      collectionId={place.collectionId}
      handlePress={() => logStackedTileClick(sourceScreen, info, indexPos, place)}
      containerStyle={styles.tile}
    />
  );
});

const styles = StyleSheet.create({
  tile: { marginTop: 0, marginBottom: 12, marginLeft: 0, marginRight: 12 },
});
