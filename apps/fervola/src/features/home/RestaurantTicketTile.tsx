import { ADIcon, RatingStar10 } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { openRestaurant } from '@fervola/features/restaurant/data/glimpsedRestaurants';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { pictureOf } from '@fervola/shell/utilities/pictureOf';
import { useOnMount } from '@platform/useOnMount';
import { Pressable, StyleSheet, View } from 'react-native';
import type { RestaurantInfo, TileMedia } from './logic/restaurantTile';

type Words = string | null;
type Restaurant = RestaurantInfo & {
  promoted?: boolean | null;
  mediaFiles?: readonly (TileMedia | null)[] | null;
};
type Listing = {
  backgroundColor?: Words;
  header?: { title?: Words } | null;
  cta?: { link?: Words; text?: Words; metaInfo?: { ctaTextColor?: Words } | null } | null;
  ticketDetails?: readonly ({ offer?: { title?: Words } | null } | null)[] | null;
  footer?: { text?: Words } | null;
};

type Props = {
  restaurantInfo?: Restaurant | null;
  ticketListingInfo?: { ticketListing?: Listing | null } | null;
  cta?: { link?: Words } | null;
  sourceScreen?: string;
  index?: number;
};

const contextOf = (restaurant?: Restaurant | null) =>
  convertJsonToString({
    restaurantId: restaurant?.id ?? undefined,
    promoted: restaurant?.isPromoted ?? undefined,
  });

/** A restaurant, and the tickets that it sells. */
export function RestaurantTicketTile({ restaurantInfo, ticketListingInfo, cta, sourceScreen, index }: Props) {
  const listing = ticketListingInfo?.ticketListing;

  useOnMount(() => {
    logImpression(EVENTS.RESTRO_VIEW_DEAL, {
      screen: sourceScreen,
      position: getPosition(index),
      context: contextOf(restaurantInfo),
    });
  });

  return (
    <View style={[styles.tile, !!listing?.backgroundColor && { backgroundColor: listing.backgroundColor }]}>
      {restaurantInfo && (
        <RestaurantHeader restaurantInfo={restaurantInfo} cta={cta} sourceScreen={sourceScreen} />
      )}
      {listing && <TicketListing listing={listing} sourceScreen={sourceScreen} />}
    </View>
  );
}

type HeaderProps = Pick<Props, 'cta' | 'sourceScreen'> & { restaurantInfo: Restaurant };

function RestaurantHeader({ restaurantInfo, cta, sourceScreen }: HeaderProps) {
  const { name, promoted, rating, locality, locationInfo, cuisines, mediaFiles } = restaurantInfo;
  function open() {
    openRestaurant(cta?.link, { name, locality, picture: pictureOf(mediaFiles) });
    logClickEvent(EVENTS.RESTRO_CLICK, { screen: sourceScreen, context: contextOf(restaurantInfo) });
  }
  return (
    <Pressable accessibilityRole="button" onPress={open} style={styles.header}>
      <View style={styles.ends}>
        <Text variant="body_B1_Bold" color="text_Highest_Emphasis" style={styles.name}>
          {name}
        </Text>
        {promoted && (
          <View style={styles.ad}>
            <ADIcon />
          </View>
        )}
      </View>
      <View style={styles.facts}>
        <RatingStar10 />
        <Text variant="body_B3_Reg" color="text_Highest_Emphasis" style={styles.rating}>
          {rating?.value}
        </Text>
        <Dot />
        <Text variant="body_B3_Reg">{locality}</Text>
        <Dot />
        <Text variant="body_B3_Reg">{locationInfo?.distanceString}</Text>
      </View>
      <Text variant="body_B3_Reg" color="text_Low_Emphasis" style={styles.cuisines}>
        {cuisines?.filter(Boolean).join(', ')}
      </Text>
    </Pressable>
  );
}

const Dot = () => (
  <Text variant="body_B2_Bold" numberOfLines={1} style={styles.dot}>
    •
  </Text>
);

function TicketListing({ listing, sourceScreen }: { listing: Listing; sourceScreen?: string }) {
  const { header, cta, footer } = listing;
  const tickets = listing.ticketDetails?.filter(ticket => ticket !== null) ?? [];
  function openAll() {
    handleNavigation(cta?.link);
    logClickEvent(EVENTS.RESTRO_VIEW_DETAIL_CLICK, { screen: sourceScreen, context: cta?.link ?? undefined });
  }
  return (
    <View style={styles.listing}>
      <View style={styles.ends}>
        <Text variant="body_B2_Bold" color="text_Highest_Emphasis">
          {header?.title}
        </Text>
        <Pressable accessibilityRole="link" hitSlop={12} onPress={openAll}>
          <Text
            variant="body_B2_Bold"
            color={cta?.metaInfo?.ctaTextColor || COLORS.light.text_Button_Secondary}
          >
            {cta?.text}
          </Text>
        </Pressable>
      </View>
      <View style={styles.tickets}>
        {tickets.map(({ offer }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two tickets may have the same title.
          <Text key={`${offer?.title}-${index}`} variant="body_B2_Reg" color="text_Highest_Emphasis">
            {`${offer?.title ?? ''}   `}
            {index === tickets.length - 1 && (
              <Text variant="body_B2_Reg" color="text_Med_Emphasis">
                {footer?.text}
              </Text>
            )}
          </Text>
        ))}
      </View>
    </View>
  );
}

const { background_Primary, border_Secondary } = COLORS.light;

const styles = StyleSheet.create({
  tile: { marginHorizontal: 16, marginBottom: 16, borderRadius: 24, backgroundColor: background_Primary },
  header: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { width: '90%' },
  ad: { marginTop: 5 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 2, marginTop: 5 },
  rating: { marginLeft: 1 },
  dot: { marginHorizontal: 5 },
  cuisines: { marginTop: 5 },
  listing: { padding: 16 },
  tickets: { marginTop: 8 },
});
