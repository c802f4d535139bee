import { DEFAULT_POSITION, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_OBJECT_NAME, LOG_OBJECT_VALUE, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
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
const { DISCOUNT_CARD, YELVO_CARD, WALKIN_PAYMENT_OFFERS } = LOG_OBJECT_NAME;
const VALUES = LOG_OBJECT_VALUE;

type Card = typeof DISCOUNT_CARD | typeof YELVO_CARD;
type Place = { restaurantId?: string; index?: number; title?: Words; imageId?: Words };

const cardContext = ({ restaurantId }: Place) => JSON.stringify({ restaurant_id: restaurantId });
const walkIn = ({ index, title, imageId }: Place) =>
  [
    index === undefined ? DEFAULT_POSITION : index + 1,
    JSON.stringify({ tileHeading: title, offerId: imageId, couponId: imageId }),
  ] as const;

export function logCardView(card: Card, place: Place) {
  const value = card === YELVO_CARD ? VALUES.YELVO_CARD_VIEW : VALUES.DISCOUNT_CARD_VIEW;
  logImpression(RESTAURANT_DETAIL, card, value, DEFAULT_POSITION, cardContext(place));
  logImpression(
    RESTAURANT_DETAIL,
    WALKIN_PAYMENT_OFFERS,
    VALUES.WALKIN_PAYMENT_OFFERS_IMPRESSION,
    ...walkIn(place),
  );
}

export function logCardPress(card: Card, place: Place) {
  const value = card === YELVO_CARD ? VALUES.YELVO_CARD_CLICK : VALUES.DISCOUNT_CARD_CLICK;
  logClickEvent(RESTAURANT_DETAIL, card, value, DEFAULT_POSITION, cardContext(place));
  logImpression(RESTAURANT_DETAIL, card, VALUES.HALF_CARD, DEFAULT_POSITION, cardContext(place));
  logImpression(
    RESTAURANT_DETAIL,
    WALKIN_PAYMENT_OFFERS,
    VALUES.WALKIN_PAYMENT_OFFERS_CLICK,
    ...walkIn(place),
  );
}
