import { launchApplyCoupon } from '@fervola/shell/host/hostBridge';
import { amountForCoupon } from './Cart';
import { useCartPayment } from './useCartPayment';
import { type CartOptions, useCartPricing } from './useCartPricing';
import { usePaymentResultEvents } from './usePaymentResultEvents';

/** A cart at the server, from its first price until it is paid. */
export function usePaymentCart(options: CartOptions) {
  const { cartType, dealCategory, restaurantId = '' } = options;
  const pricing = useCartPricing(options);
  const { isPayer, close, whileOpen, ...payment } = useCartPayment(pricing, options);
  const { cart, change, forgetRefusal } = pricing;

  const addBrenzoYelvoPlan = whileOpen((planId?: string | null) =>
    change({ subscriptionPlanId: planId || null, isCouponAPI: false }),
  );

  usePaymentResultEvents({
    cartType,
    dealCategory,
    // When the server leaves it out, it means no: a diner who has paid must never find the cart unpaid.
    allowWebviewPaymentScreen: cart && !!cart.allowWebviewPaymentScreen,
    isPayer,
    onPaid: close,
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
    addBrenzoYelvoPlan,
    removeCoupon: whileOpen(() => change({ couponCode: null, isCouponAPI: false })),
    updateTippingAmountToCart: whileOpen((restaurantTip: number) =>
      change({ restaurantTip, isCouponAPI: false }),
    ),
    goToApplyCouponScreen: whileOpen(() => {
      forgetRefusal();
      launchApplyCoupon(restaurantId, cart ? amountForCoupon(cart) : 0);
    }),
    /** After a failure the cart starts anew, without changes that the diner can't see. */
    retry() {
      forgetRefusal();
      change({ couponCode: null, isCouponAPI: false, restaurantTip: 0 });
    },
  };
}
