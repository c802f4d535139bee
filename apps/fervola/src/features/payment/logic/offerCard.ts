import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import type { StyleProp, ViewStyle } from 'react-native';

type Words = string | null;

/** The props of every card with a single offer. */
export type OfferCardProps<Offer> = Offer & {
  restaurantId?: string;
  /** Two cards share the width of the screen. */
  isCardBig?: boolean;
  index?: number;
  showMargin?: boolean;
  showOfferDetails?: (offer: Offer) => void;
  disableOnPress?: boolean;
  /** The small form in the amount sheet; `payBillStyles` sets its size. */
  isPayBillModal?: boolean;
  payBillStyles?: StyleProp<ViewStyle>;
};

export const BIG_CARD = { width: SCREEN_WIDTH / 2 - 25, height: 178 };
export const SMALL_CARD_HEIGHT = 168;

/** The text variants of the kind, the title and the subtitle. */
export const lineVariants = (isBig = false, isPayBillModal = false) =>
  isPayBillModal
    ? (['body_B3_Med', 'header_H4_Black', 'body_B3_Med'] as const)
    : isBig
      ? (['body_B1_Med', 'header_H4_Black', 'button_Text_BT3'] as const)
      : (['body_B3_Med', 'header_H4_Black', 'discount_Subheader_S1'] as const);

const { RESTAURANT_DETAIL } = LOG_SCREEN_NAME;
const CARD_EVENTS = {
  discount: {
    view: EVENTS.DISCOUNT_CARD_VIEW,
    click: EVENTS.DISCOUNT_CARD_CLICK,
    halfCard: EVENTS.DISCOUNT_CARD_HALF_CARD,
  },
  yelvo: {
    view: EVENTS.YELVO_CARD_VIEW,
    click: EVENTS.YELVO_CARD_CLICK,
    halfCard: EVENTS.YELVO_CARD_HALF_CARD,
  },
};

type Card = keyof typeof CARD_EVENTS;
type Place = { restaurantId?: string; index?: number; title?: Words; imageId?: Words };

const ofCard = ({ restaurantId }: Place) => ({
  screen: RESTAURANT_DETAIL,
  context: JSON.stringify({ restaurant_id: restaurantId }),
});
const ofWalkIn = ({ index, title, imageId }: Place) => ({
  screen: RESTAURANT_DETAIL,
  position: index === undefined ? undefined : index + 1,
  context: JSON.stringify({ tileHeading: title, offerId: imageId, couponId: imageId }),
});

export function logCardView(card: Card, place: Place) {
  logImpression(CARD_EVENTS[card].view, ofCard(place));
  logImpression(EVENTS.WALKIN_PAYMENT_OFFERS_IMPRESSION, ofWalkIn(place));
}

export function logCardPress(card: Card, place: Place) {
  logClickEvent(CARD_EVENTS[card].click, ofCard(place));
  logImpression(CARD_EVENTS[card].halfCard, ofCard(place));
  logImpression(EVENTS.WALKIN_PAYMENT_OFFERS_CLICK, ofWalkIn(place));
}
