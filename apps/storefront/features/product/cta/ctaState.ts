import { CART_V2_ERRORS_STATUS } from '@storefront/features/cart/data/cartStatus';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { canEnableProductEnquiryFlow } from '../data/canAddProductWithPrice';

/** The server and analytics spell "UNAVAIALBLE" this way. */
export type ProductCtaState =
  'EDIT' | 'REMOVE' | 'UNAVAIALBLE' | 'SHOW_VARIANTS' | 'ENQUIRE' | 'COUNTER' | 'ADD' | 'REDIRECT';

/**
 * The place of a product's button. `variants` and `customisations` are the two halves of the variants' sheet.
 */
export type CtaPlace = 'card' | 'page' | 'variants' | 'customisations' | 'cart' | 'edit';

type Facts = {
  place: CtaPlace;
  productType: ProductRecord['productType'];
  price?: number;
  isInStock: boolean;
  isInCart: boolean;
  /** The card's product has variants, and none is selected. */
  hasWidgetVariants?: boolean;
  /** The seller made it for this shopper. */
  isCustom?: boolean;
};

/** The action that a product's button offers now. */
export function ctaStateOf(facts: Facts): ProductCtaState {
  const { place, productType = 'PHYSICAL', isInCart } = facts;
  if (place === 'edit') return 'EDIT';
  if (facts.isCustom) return 'REMOVE';
  if (!facts.isInStock) return 'UNAVAIALBLE';
  if (isInCart) return productType === 'PHYSICAL' ? 'COUNTER' : 'REMOVE';
  if (canEnableProductEnquiryFlow(productType, facts.price))
    return facts.hasWidgetVariants ? 'SHOW_VARIANTS' : 'ENQUIRE';
  const isBooked = productType === 'APPOINTMENT' || productType === 'PLAN';
  return isBooked && place !== 'page' ? 'REDIRECT' : 'ADD';
}

export const COPIES = {
  UNAVAILABLE: 'Unavailable',
  ADD_TO_CART: 'Add to cart',
  ENQUIRE: 'Enquire',
  REMOVE: 'Remove',
  EDIT: 'Edit',
  FILL_FORM: 'Fill form',
};

export const CTA_TEXT_PRODUCT_TYPE_MAP = {
  PHYSICAL: COPIES.ADD_TO_CART,
  PLAN: 'Buy now',
  DIGITAL: COPIES.ADD_TO_CART,
  APPOINTMENT: 'Book now',
};

type Texted = Pick<Facts, 'productType' | 'hasWidgetVariants'> & { itemStatus?: string };

/** Whether a line of the cart still needs a time or answers. */
export const needsAction = (itemStatus = '') => CART_V2_ERRORS_STATUS.includes(itemStatus);

/** The button's label; empty for the stepper. */
export function ctaTextOf(
  state: ProductCtaState,
  { productType = 'PHYSICAL', hasWidgetVariants, itemStatus }: Texted,
): string {
  switch (state) {
    case 'EDIT':
      return needsAction(itemStatus) ? COPIES.FILL_FORM : COPIES.EDIT;
    case 'REMOVE':
      return COPIES.REMOVE;
    case 'UNAVAIALBLE':
      return COPIES.UNAVAILABLE;
    case 'ENQUIRE':
      return COPIES.ENQUIRE;
    case 'COUNTER':
      return '';
    default:
      return hasWidgetVariants ? COPIES.ADD_TO_CART : (CTA_TEXT_PRODUCT_TYPE_MAP[productType] ?? '');
  }
}
