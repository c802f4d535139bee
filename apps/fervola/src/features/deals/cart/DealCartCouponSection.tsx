import { CouponCard } from '@fervola/features/payment/CouponCard';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression, logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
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
    logImpression(EVENTS.APPLY_COUPON_VIEW, { screen: sourceScreen });
  });

  function apply() {
    goToApplyCouponScreen();
    logImpression(EVENTS.COUPON_SCREEN, { screen: sourceScreen });
    logClickEvent(EVENTS.APPLY_COUPON_CLICK, { screen: sourceScreen });
    logNRCustomFervolaEvent('apply-coupon-click');
  }

  function remove() {
    removeCoupon();
    const code = coupon?.coupon ?? undefined;
    logClickEvent(EVENTS.REMOVE_COUPON_CLICK, { screen: sourceScreen, context: code });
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
