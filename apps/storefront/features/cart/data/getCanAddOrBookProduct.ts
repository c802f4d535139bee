import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { LocalCartItem } from './LocalCart';

export const CART_RULE_COPIES = {
  SINGLE_SERVICE_ONLY:
    'The item cannot be clubbed with items already in your cart. You will need to clear existing cart to add this item.',
  PRICE_ERROR: "You can't add these items without price",
  CUSTOM_CART_PRESENT: "Custom products are present in cart, you can't add more products",
  SINGLE_QUANTITY: 'You can add this service only once.',
};

type Product = {
  productId?: string;
  price?: number;
  discountedPrice?: number;
  productType?: ProductRecord['productType'];
  cartItems?: readonly LocalCartItem[];
  /** The state of the pressed button. */
  ctaState?: string;
};

const refuse = (prefixText: string) => ({ canAdd: false, prefixText });

/** Whether a product may be added to its store's cart; if not, `prefixText` says why. */
export function getCanAddOrBookProduct({
  productId,
  price,
  discountedPrice,
  productType = 'PHYSICAL',
  cartItems = [],
  ctaState,
}: Product): { canAdd: boolean; prefixText?: string } {
  const { SINGLE_SERVICE_ONLY, PRICE_ERROR, CUSTOM_CART_PRESENT, SINGLE_QUANTITY } = CART_RULE_COPIES;
  const isPhysical = productType === 'PHYSICAL';
  if (!cartItems.length) {
    const canAdd = !isPhysical || !!price || !!discountedPrice || ctaState === 'SHOW_VARIANTS';
    return canAdd ? { canAdd } : refuse(PRICE_ERROR);
  }
  if (cartItems.some(({ custom }) => custom)) return refuse(CUSTOM_CART_PRESENT);
  if (cartItems.some(({ id }) => id === productId))
    return isPhysical ? { canAdd: true } : refuse(SINGLE_QUANTITY);

  const types = new Set(cartItems.map(({ productType: type = 'PHYSICAL' }) => type));
  const isOfTheirKind = types.size === 1 && types.has(productType) && productType !== 'APPOINTMENT';
  return isOfTheirKind ? { canAdd: true, prefixText: '' } : refuse(SINGLE_SERVICE_ONLY);
}
