import { useSuspenseUser } from '@storefront/features/account/data/useSuspenseUser';
import type { CartViewData } from '@storefront/features/cart/data/CartView';

/** Neither the shopper's profile nor the cart knows where to write to. */
export function useIsEmailToBeAdded(cart: CartViewData | null) {
  const user = useSuspenseUser();
  return !user?.email && !cart?.userEmail;
}
