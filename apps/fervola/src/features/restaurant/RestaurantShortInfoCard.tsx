import { HeartComponent } from '@fervola/components/HeartComponent';
import { RatingStar, RdpYelvoExclusive } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { isAndroid } from '@fervola/shell/platformFlags';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { useOnMount } from '@platform/useOnMount';
import type { ComponentProps } from 'react';
import { type ColorValue, Pressable, StyleSheet, View } from 'react-native';
import { RestaurantShareButton } from './components/RestaurantShareButton';

type Words = string | null;
type Props = {
  data: {
    name?: Words;
    locality?: Words;
    cuisines?: readonly Words[] | null;
    isYelvoExclusive?: boolean | null;
    isFavourite?: boolean | null;
    serviceability?: { statusMessage?: Words } | null;
    infoList?: readonly ({ title?: Words; subtitle?: Words } | null)[] | null;
    shareData?: ComponentProps<typeof RestaurantShareButton>['data'] | null;
    /** The link to the restaurant, where the card stands on another page. */
    rdpRedirect?: { text?: Words; cta?: { link?: Words } | null } | null;
  };
  restaurantId?: string;
  hideFav?: boolean;
  hideLocality?: boolean;
  backgroundColor?: ColorValue;
};

const { PREPAID_DEAL_SELECTION, RESTAURANT_DETAIL } = LOG_SCREEN_NAME;

/** A restaurant's name and main details. */
export function RestaurantShortInfoCard({
  data,
  restaurantId,
  hideFav = false,
  hideLocality = false,
  backgroundColor = COLORS.custom.brownBackground,
}: Props) {
  const { shareData, rdpRedirect, serviceability } = data;

  useOnMount(() => {
    if (!rdpRedirect) return;
    logImpression(EVENTS.RESTRO_TILE_DETAILS_VIEW, { screen: PREPAID_DEAL_SELECTION, context: restaurantId });
  });

  function openRestaurant() {
    handleNavigation(rdpRedirect?.cta?.link);
    logClickEvent(EVENTS.VIEW_REST_DETAILS_CLICK, { screen: PREPAID_DEAL_SELECTION, context: restaurantId });
  }

  return (
    <View style={[styles.band, { backgroundColor }]}>
      <View style={styles.card}>
        {data.isYelvoExclusive && (
          <View style={styles.exclusive}>
            <RdpYelvoExclusive width={90} height={37} />
          </View>
        )}
        {!!serviceability?.statusMessage && <Text variant="allCaps_AC1">{serviceability.statusMessage}</Text>}
        <Text variant="header_H3_Black" accessibilityRole="header" numberOfLines={2} style={styles.name}>
          {data.name}
        </Text>
        {!hideLocality && !!data.locality && (
          <Text variant="body_B2_Reg" numberOfLines={2}>
            {data.locality}
          </Text>
        )}
        <Text variant="body_B2_Reg" color="text_Med_Emphasis" numberOfLines={1}>
          {data.cuisines?.filter(Boolean).join(', ')}
        </Text>
        <InfoRow infoList={data.infoList} />
        {rdpRedirect && (
          <Pressable accessibilityRole="link" hitSlop={8} onPress={openRestaurant} style={styles.redirect}>
            <Text variant="body_B2_Reg" numberOfLines={1} style={styles.underlined}>
              {rdpRedirect.text}
            </Text>
          </Pressable>
        )}
      </View>
      {shareData && <RestaurantShareButton data={shareData} restaurantId={restaurantId} />}
      {!hideFav && (
        <HeartComponent
          isFavorite={data.isFavourite}
          restaurantId={restaurantId}
          sourceScreen={RESTAURANT_DETAIL}
          widget_name="main_restaurant"
          customStyle={styles.heart}
        />
      )}
    </View>
  );
}

function InfoRow({ infoList }: Pick<Props['data'], 'infoList'>) {
  const infos = infoList?.filter(info => info !== null) ?? [];
  return (
    <View testID="detailsCard" style={styles.infos}>
      <RatingStar />
      {infos.map(({ title, subtitle }, index) => (
        <View key={`${title}${subtitle}`} style={styles.info}>
          <Text variant="body_B2_Med" numberOfLines={1}>
            {title?.includes(STRING_LABELS.INR_CURRENCY_SYMBOL) ? title : `${title ?? ''},`}
          </Text>
          <Text variant="body_B2_Med" numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
          {index < infos.length - 1 && (
            <Text variant="body_B2_Med" color="text_Low_Emphasis">
              •
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { width: '100%', borderBottomLeftRadius: 36, borderBottomRightRadius: 36, padding: 16 },
  card: { padding: 16, borderRadius: 20, gap: 4, backgroundColor: COLORS.light.background_Primary },
  exclusive: { position: 'absolute', top: -7, left: 15 },
  // Keeps the name clear of the buttons in the corner.
  name: { paddingRight: 84, fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK },
  infos: { width: '90%', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginTop: 4 },
  info: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  subtitle: { flexShrink: 1 },
  redirect: { alignSelf: 'flex-start', marginTop: 4 },
  underlined: { textDecorationLine: 'underline' },
  heart: isAndroid ? { top: 25, right: 34 } : { top: 28, right: 33 },
});
