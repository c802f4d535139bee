import type { CartView } from './CartView';
import type { LocalCart } from './LocalCart';

type Kept = Pick<LocalCart, 'addressId' | 'guestDetails' | 'userDetails'>;

/** The phone's cart after an answer of the server, which doesn't include the shopper's details. */
export function buildLocalCartFromCartView({ cartViewData: view }: CartView, kept: Kept): LocalCart {
  const { addressId, guestDetails, userDetails } = kept;
  return {
    addressId: addressId && addressId === String(view?.serviceableAddressId) ? addressId : undefined,
    items: (view?.cartItems ?? []).map(({ item, quantity, metadata, slot, itemForm }) => ({
      id: item.id,
      quantity,
      variantId: item.variantId,
      custom: metadata?.custom ?? false,
      slot,
      itemForm,
      productType: item.productType,
    })),
    appliedCoupon: view?.appliedCoupon?.code,
    guestDetails,
    userDetails,
  };
}
