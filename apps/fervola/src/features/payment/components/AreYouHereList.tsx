import { EmptyPage } from '@fervola/components/EmptyPage';
import { LocationArrow, SvgIcon } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { RestaurantTile } from '@fervola/features/home/RestaurantTile';
import type { PayBillLandingQuery } from '@fervola/graphql/generated/payBillLanding';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { setNetworkStrengthEvents } from '@fervola/shell/analytics/connectionQuality';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logImpression, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { LITE_MODE_EVENTS, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { RX_TILE_ASPECT_RATIO, RX_TILE_SCALE, VIEWABILITY_CONFIG } from '@fervola/shell/constants';
import { goBack } from '@fervola/shell/navigation';
import { Button } from '@foundation/buttons/Button';
import { useOnMount } from '@platform/useOnMount';
import { useEffect, useState } from 'react';
import { FlatList, type ListViewToken, StyleSheet, View } from 'react-native';

type Widget = NonNullable<NonNullable<NonNullable<PayBillLandingQuery['payBillLanding']>['data']>[number]>;
type Nearby = Extract<Widget, { __typename: 'GridWidget_NearByMervanYelvoRestaurants' }>['data'];
type Restaurant = NonNullable<NonNullable<NonNullable<Nearby>['restaurants']>[number]>;
type Words = string | null;
export type PickRestaurant = (id?: Words, name?: Words, locality?: Words) => void;

type Props = {
  testID: string;
  headerText: string;
  restaurantData: Restaurant[];
  handlePress: PickRestaurant;
  widgetPos: number;
};

const { PAYBILL_LANDING } = LOG_SCREEN_NAME;
const { NEARBY_SEARCH_VIEW } = LITE_MODE_EVENTS;

/** The restaurants in which the diner may be sitting. */
export function AreYouHereList({ testID, headerText, restaurantData, handlePress, widgetPos }: Props) {
  useOnMount(() => {
    logImpression(EVENTS.ARE_YOU_HERE_VIEW, { screen: PAYBILL_LANDING, position: getPosition(widgetPos) });
  });
  useEffect(() => {
    if (AppGlobals.isFervolaLiteMode) logNRCustomFervolaEvent(PAYBILL_LANDING, NEARBY_SEARCH_VIEW);
  });

  // The list takes its listeners once, when it mounts.
  const [pairs] = useState(() => [
    {
      viewabilityConfig: VIEWABILITY_CONFIG,
      onViewableItemsChanged({ changed: [first] }: { changed: ListViewToken[] }) {
        if (!first) return;
        const { id } = first.item as Restaurant;
        const position = getPosition(first.index ?? undefined);
        logImpression(EVENTS.ARE_YOU_HERE_SCROLL, {
          screen: PAYBILL_LANDING,
          position,
          context: id ?? undefined,
        });
      },
    },
  ]);

  if (!restaurantData.length) return <EmptyPage handleClick={goBack} />;

  function press({ id, name, locality }: Restaurant, index: number) {
    const payload = JSON.stringify({ restaurant_id: id });
    setNetworkStrengthEvents(EVENTS.ARE_YOU_HERE_CLICK, {
      screen: PAYBILL_LANDING,
      position: index + 1,
      payload,
    });
    handlePress(id, name, locality);
  }

  return (
    <View testID={testID}>
      {!!headerText && (
        <View style={styles.header}>
          <SvgIcon Icon={LocationArrow} />
          <Text variant="subheader_S1_Bold" accessibilityRole="header">
            {headerText}
          </Text>
        </View>
      )}
      <FlatList
        horizontal
        nestedScrollEnabled
        data={restaurantData}
        keyExtractor={({ id }, index) => id ?? String(index)}
        showsHorizontalScrollIndicator={false}
        viewabilityConfigCallbackPairs={pairs}
        contentContainerStyle={styles.cards}
        renderItem={({ item, index }) => (
          <NearbyRestaurantCard restaurantItem={item} handlePress={() => press(item, index)} />
        )}
      />
    </View>
  );
}

type CardProps = { restaurantItem: Restaurant; handlePress: () => void };

function NearbyRestaurantCard({ restaurantItem, handlePress }: CardProps) {
  const { id, name, locality, rating, locationInfo, mediaFiles, offerInfoV2, cta } = restaurantItem;
  return (
    <View>
      <RestaurantTile
        isHorizontal
        info={{ id, name, locality, rating, distance: locationInfo?.distanceString }}
        mediaArr={mediaFiles}
        offers={offerInfoV2}
        scale={RX_TILE_SCALE}
        imageAspectRatio={RX_TILE_ASPECT_RATIO}
        detailsContainerStyle={styles.details}
        sourceScreen={PAYBILL_LANDING}
        handlePress={handlePress}
      />
      <Button variant="secondary" buttonSize="medium" onPress={handlePress} style={styles.button}>
        {cta?.text}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 6, margin: 16 },
  cards: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  details: { minHeight: 70 },
  button: { marginTop: 8 },
});
