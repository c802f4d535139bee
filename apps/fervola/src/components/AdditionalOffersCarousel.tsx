import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DEFAULT_CARD_WIDTH, SCREEN_WIDTH } from '@fervola/shell/constants';
import type { OfferType } from '@fervola/shell/enumerations';
import { getActiveDotLength } from '@fervola/shell/utilities/getActiveDotLength';
import { useOnMount } from '@platform/useOnMount';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AdditionalOfferCard } from './AdditionalOfferCard';
import { DotSlider } from './DotSlider';
import { SnapCarousel } from './SnapCarousel';
import type { Offer } from './showOfferDetails';

type Props = {
  widgetData?: readonly (Offer | null)[] | null;
  showOfferDetails: (offer: Offer, onClose: () => void) => void;
  cardType?: OfferType;
  sourceScreen: string;
  restaurantId?: string;
  verticalPosition?: number;
  offersAutoScroll?: boolean | null;
  /** The carousel is out of sight. */
  isPaused?: boolean;
};

const INTERVAL = 2000;

/** Offers, one at a time; a press tells all about one. */
export function AdditionalOffersCarousel({
  widgetData,
  showOfferDetails,
  cardType,
  sourceScreen,
  restaurantId,
  verticalPosition,
  offersAutoScroll,
  isPaused = false,
}: Props) {
  const offers = widgetData?.filter(offer => offer !== null) ?? [];
  const [currentIndex, setCurrentIndex] = useState(0);
  const [isReading, setIsReading] = useState(false);

  useOnMount(() => {
    if (sourceScreen === LOG_SCREEN_NAME.FV_HOME) {
      logImpression(EVENTS.OFFERS_WIDGET_VIEW, {
        screen: sourceScreen,
        position: getPosition(verticalPosition),
      });
    } else if (sourceScreen === LOG_SCREEN_NAME.RESTAURANT_DETAIL) {
      const context = convertJsonToString({ restaurant_id: restaurantId });
      logImpression(EVENTS.OFFERS_WIDGET_VIEW, { screen: sourceScreen, context });
    }
  });

  if (!offers.length) return null;
  const isPlaying = offersAutoScroll !== false && !isReading && !isPaused;
  return (
    <View testID="additionalOffersId" style={styles.screen}>
      <View style={styles.frame}>
        <SnapCarousel
          testID="additionalOffersScrollView"
          data={offers}
          keyOf={({ title, subtitle }) => `${title}${subtitle}`}
          itemWidth={WIDTH}
          autoplayInterval={isPlaying ? INTERVAL : undefined}
          onMoveTo={setCurrentIndex}
          renderSlide={offer => (
            <AdditionalOfferCard
              offer={offer}
              index={offers.indexOf(offer)}
              sourceScreen={sourceScreen}
              restaurantId={restaurantId}
              onOpen={() => {
                setIsReading(true);
                showOfferDetails({ ...offer, cardType }, () => setIsReading(false));
              }}
            />
          )}
        />
        <LinearGradient
          pointerEvents="none"
          colors={GRADIENT_COLORS.white_overlay.slice(0, 3).reverse()}
          gradientType={GradientVariant.horizontal}
          style={styles.fade}
        />
        <View pointerEvents="none" style={styles.counter}>
          {getActiveDotLength(offers.length) > 0 && (
            <Text variant="body_B2_Bold" color={COLORS.custom.orange}>
              {`${currentIndex + 1}/${offers.length}`}
            </Text>
          )}
          <DotSlider dataLength={offers.length} currentIndex={currentIndex} />
        </View>
      </View>
    </View>
  );
}

const { light } = COLORS;
const WIDTH = DEFAULT_CARD_WIDTH - 2;

const styles = StyleSheet.create({
  screen: { width: SCREEN_WIDTH },
  frame: {
    width: DEFAULT_CARD_WIDTH,
    marginTop: 15,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: light.border_Secondary,
    backgroundColor: light.background_Primary,
  },
  fade: { position: 'absolute', top: 0, bottom: 0, right: 10, width: 60 },
  counter: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: 60,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingRight: 8,
    backgroundColor: light.background_Primary,
  },
});
