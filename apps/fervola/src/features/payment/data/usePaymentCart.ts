import { launchApplyCoupon } from '@fervola/shell/host/hostBridge';
import { useRef } from 'react';
import { amountForCoupon } from './Cart';
import { useCartPayment } from './useCartPayment';
import { type CartOptions, useCartPricing } from './useCartPricing';
import { usePaymentResultEvents } from './usePaymentResultEvents';

/** A cart at the server, from its first price until it is paid. */
export function usePaymentCart(options: CartOptions) {
  const { restaurantId = '' } = options;
  const pricing = useCartPricing(options);
  const { whileOpen, ...payment } = useCartPayment(pricing, options);
  const { cart, change, forgetRefusal } = pricing;
  const toldCoupon = useRef<string>(undefined);

  const addBrenzoYelvoPlan = whileOpen((planId?: string | null) =>
    change({ subscriptionPlanId: planId || null }),
  );

  usePaymentResultEvents({
    isPriced: !!cart,
    onCoupon: whileOpen(pricing.applyCoupon),
    onPlan: planId => planId !== pricing.askedPlan() && addBrenzoYelvoPlan(planId),
  });

  return {
    ...payment,
    cart,
    cartRestaurant: pricing.restaurant,
    initialLoading: !cart && !pricing.hasFailed,
    apiError: pricing.hasFailed,
    refetchInProgress: pricing.isPricing,
    invalidCoupon: pricing.invalidCoupon,
    toldCoupon,
    addBrenzoYelvoPlan,
    removeCoupon: whileOpen(() => change({ couponCode: null })),
    updateTippingAmountToCart: whileOpen((restaurantTip: number) => change({ restaurantTip })),
    goToApplyCouponScreen: whileOpen(() => {
      forgetRefusal();
      launchApplyCoupon(restaurantId, cart ? amountForCoupon(cart) : 0);
    }),
    retry() {
      forgetRefusal();
      change({});
    },
  };
}
