import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';

/** Of a button whose card gives it no name of its own. */
export const ARD_EVENT_NAME = 'product-cta';

const IMPRESSION = [
  'ctaText',
  'productId',
  'variantId',
  'ctaState',
  'price',
  'discountedPrice',
  'productType',
  'isRecommended',
  'isItemAvailable',
  'isVariantsPresent',
  'isFormPresent',
  'isEnquiryFormPresent',
  'sfWidget',
  'cartId',
  'billAmount',
  'cartItemStatus',
] as const;

const CLICK = [
  'quantity',
  'canAdd',
  'ctaText',
  'productId',
  'selectedVariant',
  'ctaState',
  'counterActionType',
  'productType',
  'isRecommended',
  'price',
  'discountedPrice',
  'isVariantsPresent',
  'isFormPresent',
  'isEnquiryFormPresent',
  'sfWidget',
  'cart',
  'billAmount',
  'cartItemStatus',
] as const;

export const ctaImpression = (name = ARD_EVENT_NAME) => [name, ...IMPRESSION] as const;
export const ctaClick = (name = ARD_EVENT_NAME) => [name, ...CLICK] as const;

/** What both events say of the product. */
export const productFacts = (product: ProductRecord | null) => ({
  price: product?.price,
  discountedPrice: product?.discountedPrice,
  productType: product?.productType,
  isRecommended: product?.badges.includes('Recommended'),
  isVariantsPresent: !!product?.variantDetails?.variants.length,
  isFormPresent: !!product?.form?.length,
  isEnquiryFormPresent: !!product?.enquiryForm?.length,
});

export function useCartFacts(storeId: string) {
  const cart = useCartViewData(storeId);
  return { cartId: cart?.id, billAmount: cart?.bill?.billTotal };
}
