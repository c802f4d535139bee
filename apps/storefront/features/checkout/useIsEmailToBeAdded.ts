import { useSuspenseUser } from '@storefront/features/account/data/useSuspenseUser';
import type { CartViewData } from '@storefront/features/cart/data/CartView';

/** Whether an e-mail address is missing both in the shopper's profile and in the cart. */
export function useIsEmailToBeAdded(cart: CartViewData | null) {
  const user = useSuspenseUser();
  return !user?.email && !cart?.userEmail;
}
