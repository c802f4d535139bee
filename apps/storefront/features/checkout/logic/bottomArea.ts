import type { CartErrorStatus } from '@storefront/features/cart/data/cartStatus';

type Cart = {
  cartStatus: string;
  errorStatus?: CartErrorStatus;
  isPhysical: boolean;
  /** The shopper goes on without an account, and has said who that is. */
  isGuestWithDetails: boolean;
  isDetailsComplete: boolean;
};

/** Which sheet lies under a phone's cart: the guest's address, the way into the checkout, what is wrong, or the order. */
export function bottomArea(cart: Cart): 'NONE' | 'GUEST_ADDRESS' | 'GUEST_CHECKOUT' | 'ERROR' | 'ORDER' {
  const isGuestCart = cart.errorStatus === 'GUEST_CART';
  if (cart.cartStatus === 'STORE_BLOCKED') return 'NONE';
  if (isGuestCart && cart.isPhysical && cart.isGuestWithDetails) return 'GUEST_ADDRESS';
  if (isGuestCart) return cart.isDetailsComplete ? 'ORDER' : 'GUEST_CHECKOUT';
  // A closed store takes nobody's order, and nobody gets what is sold out.
  if (cart.errorStatus) return 'ERROR';
  return 'ORDER';
}
