import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import type { CtaPlace } from './ctaState';

/** The event names by the button's place; each widget with cards has its own. */
const NAMES: Record<CtaPlace, string> = {
  card: 'product-action-cta',
  page: 'pdp-product-action-cta',
  variants: 'variants-product-action-cta',
  customisations: 'product-action-cta-variant',
  cart: 'cart-product-action-cta',
  edit: 'cart-product-action-cta',
};
export const ctaEventName = (place: CtaPlace, sfWidget?: string) =>
  sfWidget ? `${sfWidget.toLowerCase()}-${NAMES[place]}` : NAMES[place];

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

export const ctaImpression = (name: string) => [name, ...IMPRESSION] as const;
export const ctaClick = (name: string) => [name, ...CLICK] as const;

/** The product's details for both events. */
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
