import { AdditionalOfferIcon } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Offer } from './showOfferDetails';

type Props = {
  offer: Offer;
  index: number;
  sourceScreen: string;
  restaurantId?: string;
  onOpen: () => void;
};

const { FV_HOME, DEAL_CATALOG, RESTAURANT_DETAIL, PREPAID_DEAL_SELECTION } = LOG_SCREEN_NAME;

/** One of several offers. */
export function AdditionalOfferCard({ offer, index, sourceScreen, restaurantId, onOpen }: Props) {
  const { coupon, description, subtitle, adjoiningSubtext } = offer;
  const code = coupon?.code ?? undefined;
  const position = index + 1;
  const ofCatalog = convertJsonToString({ restaurantId, couponId: code });
  const ofRestaurant = convertJsonToString({ offerText: description, offerId: code, cardInfo: subtitle });

  useOnMount(() => {
    if (sourceScreen === FV_HOME) {
      logImpression(EVENTS.OFFERS_WIDGET_ITEM_VIEW, { screen: sourceScreen, position, context: code });
    } else if (sourceScreen === DEAL_CATALOG) {
      logImpression(EVENTS.COUPON_BANNER_VIEW, {
        screen: PREPAID_DEAL_SELECTION,
        position,
        context: ofCatalog,
      });
    } else if (sourceScreen === RESTAURANT_DETAIL) {
      logImpression(EVENTS.ADDITIONAL_OFFERS_IMPRESSION, {
        screen: sourceScreen,
        position,
        context: ofRestaurant,
      });
    }
  });

  function press() {
    if (sourceScreen === DEAL_CATALOG) {
      logClickEvent(EVENTS.COUPON_HALF_CARD, {
        screen: PREPAID_DEAL_SELECTION,
        position,
        context: ofCatalog,
      });
      return;
    }
    if (sourceScreen === RESTAURANT_DETAIL) {
      logClickEvent(EVENTS.ADDITIONAL_OFFERS_CLICK, {
        screen: sourceScreen,
        position,
        context: ofRestaurant,
      });
    }
    logClickEvent(EVENTS.OFFERS_WIDGET_CLICK, { screen: sourceScreen, position, context: code });
    onOpen();
    logImpression(EVENTS.OFFER_HALF_CARD, { screen: sourceScreen, context: code });
  }

  return (
    <Pressable testID="additionalOffers" accessibilityRole="button" onPress={press} style={styles.card}>
      {coupon?.logo ? (
        <Picture
          source={{ uri: formatCloudinaryUrl(coupon.logo, 64) }}
          resizeMode="contain"
          style={styles.logo}
        />
      ) : (
        <View style={styles.icon}>
          <AdditionalOfferIcon />
        </View>
      )}
      <View style={styles.texts}>
        <Text
          testID="additionalDescription"
          variant="header_H4"
          color="text_Highest_Emphasis"
          numberOfLines={2}
          style={styles.description}
        >
          {description}
        </Text>
        <Text
          variant="discount_Subheader_S1"
          color="text_Low_Emphasis"
          numberOfLines={1}
          style={styles.subtitle}
        >
          {`${subtitle ?? ''} ${adjoiningSubtext ? `| ${adjoiningSubtext}` : ''}`}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { height: 76, flexDirection: 'row', alignItems: 'center', paddingLeft: 10, paddingRight: 70 },
  logo: { width: 64, height: 64 },
  icon: { marginRight: 12 },
  texts: { flex: 1 },
  description: { fontWeight: '700', fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD },
  subtitle: { fontWeight: '800' },
});
