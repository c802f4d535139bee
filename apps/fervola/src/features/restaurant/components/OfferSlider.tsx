import { DotSlider } from '@fervola/components/DotSlider';
import { SnapCarousel } from '@fervola/components/SnapCarousel';
import type { Offer } from '@fervola/components/showOfferDetails';
import { OfferIcon } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FONT_CONSTANTS, SCREEN_WIDTH } from '@fervola/shell/constants';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { restaurantContext } from '../logic/restaurantPage';

type Coupon = Offer & { coupon?: { textColor?: string | null } | null };
type Props = {
  widgetData?: readonly (Coupon | null)[] | null;
  showOfferDetails: (offer: Offer, onClose: () => void) => void;
  restaurantId?: string;
  isCardBig?: boolean;
  headerData?: { title?: string | null; headerStyling?: { titleColor?: string | null } | null } | null;
  headerTitle?: string | null;
  offersAutoScroll?: boolean | null;
  showMargin?: boolean;
};

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;
const INTERVAL = 2000;

/** Coupons, one at a time, on a card as large as its neighbours. */
export function OfferSlider({
  widgetData,
  showOfferDetails,
  restaurantId,
  isCardBig = false,
  headerData,
  headerTitle,
  offersAutoScroll,
  showMargin,
}: Props) {
  const offers = widgetData?.filter(offer => offer !== null) ?? [];
  const [currentIndex, setCurrentIndex] = useState(0);
  const [isReading, setIsReading] = useState(false);
  const size = isCardBig ? BIG : SMALL;
  const title = headerTitle || headerData?.title;

  useOnMount(() => {
    const context = restaurantContext(restaurantId);
    logImpression(EVENTS.OFFERS_WIDGET_VIEW, { screen: RESTAURANT_DETAIL, context });
  });

  function open(offer: Coupon, index: number) {
    const context = restaurantContext(restaurantId);
    logClickEvent(EVENTS.OFFERS_WIDGET_CLICK, { screen: RESTAURANT_DETAIL, position: index + 1, context });
    logImpression(EVENTS.OFFER_HALF_CARD, { screen: RESTAURANT_DETAIL, context });
    setIsReading(true);
    showOfferDetails(offer, () => setIsReading(false));
  }

  return (
    <View testID="offerSlider" style={[styles.card, size, showMargin && !isCardBig && styles.margin]}>
      <SnapCarousel
        data={offers}
        keyOf={({ coupon, title: name }) => `${coupon?.code}${name}`}
        itemWidth={size.width - 2}
        autoplayInterval={offersAutoScroll === false || isReading ? undefined : INTERVAL}
        onMoveTo={setCurrentIndex}
        renderSlide={offer => (
          <OfferSliderCard
            offer={offer}
            isCardBig={isCardBig}
            onPress={() => open(offer, offers.indexOf(offer))}
          />
        )}
      />
      <View pointerEvents="none" style={styles.title}>
        <Text variant="tagText" color={headerData?.headerStyling?.titleColor || 'primary'} numberOfLines={2}>
          {title?.toUpperCase()}
        </Text>
      </View>
      <DotSlider dataLength={offers.length} currentIndex={currentIndex} style={styles.dots} />
    </View>
  );
}

type CardProps = { offer: Coupon; isCardBig: boolean; onPress: () => void };

function OfferSliderCard({ offer: { type, title, coupon }, isCardBig, onPress }: CardProps) {
  const { use } = useUpdatedLocalization('COMMON');
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.page}>
      {coupon?.logo ? (
        <Picture source={{ uri: formatCloudinaryUrl(coupon.logo, 24) }} style={styles.logo} />
      ) : (
        <OfferIcon width={24} height={24} />
      )}
      <Text variant={isCardBig ? 'body_B1_Med' : 'body_B3_Med'} numberOfLines={1} style={styles.type}>
        {type}
      </Text>
      <Text variant="header_H4_Black" color="text_Highest_Emphasis" numberOfLines={1} style={heavy}>
        {title}
      </Text>
      <Text variant="body_B3_Med" color={coupon?.textColor || 'text_Highest_Emphasis'} numberOfLines={1}>
        {`${use.trim()} ${coupon?.code ?? ''}`}
      </Text>
    </Pressable>
  );
}

const { border_Secondary, background_Primary } = COLORS.light;
const BIG = { width: SCREEN_WIDTH / 2 - 26, height: 178 };
const SMALL = { width: 143, height: 168 };

const heavy = { fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK };

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: border_Secondary,
    backgroundColor: background_Primary,
    boxShadow: '0px 2px 6px rgba(0,0,0,0.06)',
  },
  margin: { marginRight: 12 },
  title: { position: 'absolute', top: 14, left: 12, right: 12 },
  page: { height: '100%', paddingHorizontal: 12, paddingTop: 46, gap: 2 },
  logo: { width: 24, height: 24 },
  type: { marginTop: 4 },
  dots: { position: 'absolute', left: 0, right: 0, bottom: 10, justifyContent: 'center' },
});
