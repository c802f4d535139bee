import { ADDRESS_LAT_LNG_ID } from '@storefront/shell/constants/common';
import type { CartViewData } from './CartView';

type Delivered = Pick<CartViewData, 'cartType' | 'serviceableAddressId'>;

/** Whether the cart has to be delivered; true when it doesn't name a type. */
export const isPhysicalCart = (cart: Pick<CartViewData, 'cartType'> | null | undefined) =>
  (cart?.cartType ?? 'PHYSICAL') === 'PHYSICAL';

/** The saved address that an order of this cart is sent to. Guests and mere positions have none. */
export function dropAddressIdOf(cart: Delivered | null | undefined): string | undefined {
  const id = isPhysicalCart(cart) ? cart?.serviceableAddressId : undefined;
  return id && id !== ADDRESS_LAT_LNG_ID ? String(id) : undefined;
}
