import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { NearByTile } from '@fervola/features/home/NearByTile';
import type { PreSearchLandingQuery } from '@fervola/graphql/generated/preSearchLanding';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import {
  DEFAULT_CARD_WIDTH,
  DEFAULT_CONTAINER_MARGIN,
  STACKED_TILE_SCALE,
  VIEWABILITY_CONFIG,
} from '@fervola/shell/constants';
import { pictureOf } from '@fervola/shell/utilities/pictureOf';
import { useOnMount } from '@platform/useOnMount';
import { FlatList, type ListViewToken, StyleSheet, View } from 'react-native';
import { searchIds } from '../logic/searchIds';

export type LandingWidget = NonNullable<
  NonNullable<NonNullable<PreSearchLandingQuery['preSearchLanding']>['data']>[number]
>;
type NearbyWidget = Extract<LandingWidget, { __typename: 'GridWidget_NearByMervanYelvoRestaurants' }>;
type Restaurant = NonNullable<NonNullable<NonNullable<NearbyWidget['data']>['restaurants']>[number]>;

type Props = {
  widgetVerticalPos: number;
  title: string;
  data: NonNullable<NearbyWidget['data']>['restaurants'] | undefined;
  /** The list keeps the listener that it mounts with. */
  onNearbyViewableItemsChanged: (seen: { changed: ListViewToken[] }) => void;
};

const SIDE = scaleSize(DEFAULT_CARD_WIDTH * STACKED_TILE_SCALE);

export function NearbyRestaurants({ widgetVerticalPos, title, data, onNearbyViewableItemsChanged }: Props) {
  useOnMount(() => {
    const position = getPosition(widgetVerticalPos);
    const context = convertJsonToString(searchIds());
    logImpression(EVENTS.NEARBY_SEARCH_VIEW, { screen: LOG_SCREEN_NAME.SEARCH_LANDING, position, context });
  });

  return (
    <View style={styles.block}>
      {!!title && (
        <Text variant="header_H5" color="text_High_Emphasis" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <FlatList
        testID="nearby-restaurant-list"
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        data={data?.filter(restaurant => restaurant !== null)}
        keyExtractor={idOf}
        renderItem={renderTile}
        viewabilityConfig={VIEWABILITY_CONFIG}
        onViewableItemsChanged={onNearbyViewableItemsChanged}
        contentContainerStyle={styles.tiles}
      />
    </View>
  );
}

const idOf = ({ id }: Restaurant, index: number) => id ?? String(index);

const renderTile = ({ item, index }: { item: Restaurant; index: number }) => (
  <NearByTile
    nearbyResId={item.id}
    name={item.name ?? ''}
    imageSrc={pictureOf(item.mediaFiles)}
    offerTitle={item.offerInfoV2?.vendorOffer?.header}
    distance={item.locationInfo?.distanceString}
    cta={item.cta}
    index={index}
    isFavourite={item.isFavourite}
    width={SIDE}
    height={SIDE}
  />
);

const styles = StyleSheet.create({
  block: { paddingVertical: 16, backgroundColor: COLORS.light.background_Primary },
  title: { marginBottom: 16, marginHorizontal: 16 },
  tiles: { gap: 12, paddingLeft: DEFAULT_CONTAINER_MARGIN, paddingRight: 16 },
});
