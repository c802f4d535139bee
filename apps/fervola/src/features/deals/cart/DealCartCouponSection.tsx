import { CouponCard } from '@fervola/features/payment/CouponCard';
import {
  DEFAULT_POSITION,
  logClickEvent,
  logImpression,
  logNRCustomFervolaEvent,
} from '@fervola/shell/analytics/logging';
import { LOG_OBJECT_NAME, LOG_OBJECT_VALUE, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { useOnMount } from '@platform/useOnMount';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { DealWidget } from './DealCartWidget';

type Props = {
  widgetCard: Extract<DealWidget, { __typename: 'DiscountWidget' }>;
  goToApplyCouponScreen: () => void;
  removeCoupon: () => void;
  customStyle?: StyleProp<ViewStyle>;
  sourceScreen?: string;
  isApplyCouponAnimated?: boolean | null;
};

const { BOOKING_DETAILS, COUPON_SCREEN } = LOG_OBJECT_NAME;
const VALUES = LOG_OBJECT_VALUE;

/** The deal's coupon, or the way to choose one. */
export function DealCartCouponSection({
  widgetCard,
  goToApplyCouponScreen,
  removeCoupon,
  customStyle,
  sourceScreen = LOG_SCREEN_NAME.PAYMENT_CART,
  isApplyCouponAnimated,
}: Props) {
  const { coupon } = widgetCard.data ?? {};

  useOnMount(() => {
    logImpression(sourceScreen, BOOKING_DETAILS, VALUES.APPLY_COUPON_VIEW);
  });

  function apply() {
    goToApplyCouponScreen();
    logImpression(sourceScreen, COUPON_SCREEN, VALUES.COUPON_SCREEN);
    logClickEvent(sourceScreen, BOOKING_DETAILS, VALUES.APPLY_COUPON_CLICK);
    logNRCustomFervolaEvent(VALUES.APPLY_COUPON_CLICK);
  }

  function remove() {
    removeCoupon();
    const code = coupon?.coupon ?? undefined;
    logClickEvent(sourceScreen, BOOKING_DETAILS, VALUES.REMOVE_COUPON_CLICK, DEFAULT_POSITION, code);
  }

  return (
    <View style={customStyle}>
      <CouponCard
        isCouponApplied={!!coupon?.title}
        couponTitle={coupon?.title}
        couponSubtitle={coupon?.subtitle}
        couponSubtitleColour={coupon?.subtitleColour}
        couponSubtitleLogo={coupon?.subtitleLogo}
        isApplyCouponAnimated={isApplyCouponAnimated}
        applyCouponPressed={apply}
        removeCouponPressed={remove}
      />
    </View>
  );
}
