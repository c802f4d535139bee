import { useNavigation } from '@react-navigation/native';
import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { useEffect, useRef } from 'react';
import { useSnackbarText } from './useSnackbarText';

type Options = {
  /** Why the payment sent the shopper back, as the cart's route tells it. */
  checkoutErrorMsg?: string;
  cart: CartViewData | null;
};

/**
 * The snackbar that says why a coupon, or the last try to pay, came to nothing. Without a cart it only shows what it
 * is told to.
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
    // The page of all coupons says itself why it refused one.
    if (applied === false && navigation.isFocused()) triggerError(message);
    wasApplied.current = applied;
  }, [applied, message, navigation, triggerError]);

  return { ...snackbar, triggerError };
}
