import type { CartErrorStatus } from '@storefront/features/cart/data/cartStatus';

type Cart = {
  cartStatus: string;
  errorStatus?: CartErrorStatus;
  isPhysical: boolean;
  /** The shopper goes on as a guest, and has given the contact details. */
  isGuestWithDetails: boolean;
  isDetailsComplete: boolean;
};

/**
 * The sheet below a phone's cart: the guest's address, the way into the checkout, a problem, or the order.
 */
export function bottomArea(cart: Cart): 'NONE' | 'GUEST_ADDRESS' | 'GUEST_CHECKOUT' | 'ERROR' | 'ORDER' {
  const isGuestCart = cart.errorStatus === 'GUEST_CART';
  if (cart.cartStatus === 'STORE_BLOCKED') return 'NONE';
  if (isGuestCart && cart.isPhysical && cart.isGuestWithDetails) return 'GUEST_ADDRESS';
  if (isGuestCart) return cart.isDetailsComplete ? 'ORDER' : 'GUEST_CHECKOUT';
  // With a closed store or a product that is sold out, nobody can order.
  if (cart.errorStatus) return 'ERROR';
  return 'ORDER';
}
