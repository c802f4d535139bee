import { useNavigation } from '@react-navigation/native';
import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { useEffect, useRef } from 'react';
import { useSnackbarText } from './useSnackbarText';

type Options = {
  /** Why the payment returned to the cart, from the cart's route. */
  checkoutErrorMsg?: string;
  cart: CartViewData | null;
};

/**
 * The snackbar that says why a coupon was refused, or the last payment failed. Without a cart it only shows
 * texts that it is given.
 */
export function useCouponInvalidHandler({ checkoutErrorMsg, cart }: Partial<Options> = {}) {
  const navigation = useNavigation();
  const { triggerError, ...snackbar } = useSnackbarText();
  const { applied, message } = cart?.appliedCoupon ?? {};
  const wasApplied = useRef<boolean | undefined>(false);

  useEffect(() => {
    if (!checkoutErrorMsg?.trim()) return;
    triggerError(checkoutErrorMsg);
    navigation.setParams({ errorMessage: undefined });
  }, [checkoutErrorMsg, navigation, triggerError]);

  useEffect(() => {
    if (applied === wasApplied.current) return;
    // The screen of all coupons shows its own message for a refused one.
    if (applied === false && navigation.isFocused()) triggerError(message);
    wasApplied.current = applied;
  }, [applied, message, navigation, triggerError]);

  return { ...snackbar, triggerError };
}
