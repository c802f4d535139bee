import { AdditionalOfferIcon } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { DEFAULT_POSITION, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_OBJECT_NAME, LOG_OBJECT_VALUE, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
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
const { OFFERS_WIDGET, COUPON_BANNER, ADDITIONAL_OFFERS } = LOG_OBJECT_NAME;

/** One of several offers. */
export function AdditionalOfferCard({ offer, index, sourceScreen, restaurantId, onOpen }: Props) {
  const { coupon, description, subtitle, adjoiningSubtext } = offer;
  const code = coupon?.code ?? undefined;
  const position = index + 1;
  const ofCatalog = convertJsonToString({ restaurantId, couponId: code });
  const ofRestaurant = convertJsonToString({ offerText: description, offerId: code, cardInfo: subtitle });

  useOnMount(() => {
    const { OFFERS_WIDGET_ITEM_VIEW, COUPON, ADDITIONAL_OFFERS_IMPRESSION } = LOG_OBJECT_VALUE;
    if (sourceScreen === FV_HOME) {
      logImpression(sourceScreen, OFFERS_WIDGET, OFFERS_WIDGET_ITEM_VIEW, position, code);
    } else if (sourceScreen === DEAL_CATALOG) {
      logImpression(PREPAID_DEAL_SELECTION, COUPON_BANNER, COUPON, position, ofCatalog);
    } else if (sourceScreen === RESTAURANT_DETAIL) {
      logImpression(sourceScreen, ADDITIONAL_OFFERS, ADDITIONAL_OFFERS_IMPRESSION, position, ofRestaurant);
    }
  });

  function press() {
    const { COUPON_HALF_CARD, ADDITIONAL_OFFERS_CLICK, OFFERS_WIDGET_CLICK, HALF_CARD } = LOG_OBJECT_VALUE;
    if (sourceScreen === DEAL_CATALOG) {
      logClickEvent(PREPAID_DEAL_SELECTION, COUPON_BANNER, COUPON_HALF_CARD, position, ofCatalog);
      return;
    }
    if (sourceScreen === RESTAURANT_DETAIL) {
      logClickEvent(sourceScreen, ADDITIONAL_OFFERS, ADDITIONAL_OFFERS_CLICK, position, ofRestaurant);
    }
    logClickEvent(sourceScreen, OFFERS_WIDGET, OFFERS_WIDGET_CLICK, position, code);
    onOpen();
    logImpression(sourceScreen, OFFERS_WIDGET, HALF_CARD, DEFAULT_POSITION, code);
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
