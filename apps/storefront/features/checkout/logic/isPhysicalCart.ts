import type { CartViewData } from '@storefront/features/cart/data/CartView';

/** Whether the cart has to be delivered; true when it doesn't name a type. */
export const isPhysicalCart = (cart: Pick<CartViewData, 'cartType'> | null | undefined) =>
  (cart?.cartType ?? 'PHYSICAL') === 'PHYSICAL';
