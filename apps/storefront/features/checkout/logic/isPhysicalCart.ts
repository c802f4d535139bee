import type { CartViewData } from '@storefront/features/cart/data/CartView';

/** Goods to deliver; so is a cart that doesn't say what it holds. */
export const isPhysicalCart = (cart: Pick<CartViewData, 'cartType'> | null | undefined) =>
  (cart?.cartType ?? 'PHYSICAL') === 'PHYSICAL';
