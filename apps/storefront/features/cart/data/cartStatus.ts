import type { CartViewItem } from './CartView';
import { isAvailable } from './cartLines';

export type CartErrorStatus = 'STORE_OFFLINE' | 'ITEM_UNAVAILABLE' | 'ALL_ITEM_UNAVAILABLE' | 'GUEST_CART';

/** States in which a line, or the whole cart, needs details from the shopper. */
export const CART_V2_ERRORS_STATUS: readonly string[] = [
  'ITEM_SLOT_NOT_SELECTED',
  'ITEM_SLOT_EXPIRED',
  'ITEM_SLOT_TOO_FAR',
  'ITEM_FORM_BLANK',
  'ITEM_FORM_INCOMPLETE',
  'SELLER_PAYMENT_NOT_CONFIGURED',
  'ITEM_SLOT_UNAVAILABLE',
];

const isOneOf =
  (...statuses: string[]) =>
  (cartStatus?: string) =>
    !!cartStatus && statuses.includes(cartStatus);

const isStoreClosed = isOneOf('STORE_INACTIVE', 'STORE_OFFLINE');
const areItemsUnavailable = isOneOf(
  'ITEMS_NOT_FOUND_IN_CATALOGUE',
  'ITEMS_INACTIVE',
  'ITEMS_OUT_OF_STOCK',
  'CUSTOM_ITEMS_INVALID_QUANTITY',
);

/** A problem that keeps the cart from being ordered and that the shopper can solve. */
export function getCartErrorStatus(lines?: CartViewItem[], cartStatus?: string): CartErrorStatus | undefined {
  if (isStoreClosed(cartStatus)) return 'STORE_OFFLINE';
  if (areItemsUnavailable(cartStatus))
    return lines && !lines.some(isAvailable) ? 'ALL_ITEM_UNAVAILABLE' : 'ITEM_UNAVAILABLE';
  return cartStatus === 'GUEST_CART' ? cartStatus : undefined;
}

export const hidePayment = (lines?: CartViewItem[], cartStatus?: string) =>
  !!lines && (cartStatus === 'NO_USER_ADDRESS_FOUND' || !!getCartErrorStatus(lines, cartStatus));

// States that replace the cart by a page of their own.
export const isCartOrStoreNotFound = isOneOf(
  'STORE_NOT_FOUND',
  'STORE_MOBILE_NUMBER_NOT_FOUND',
  'STORE_ADDRESS_NOT_FOUND',
  'CUSTOM_CART_NOT_FOUND',
  'CART_NOT_FOUND',
  'STORE_INACTIVE',
);
export const isStoreConfigNotFound = isOneOf('STORE_DELIVERY_CONFIG_NOT_FOUND');
export const isCartErrorUnknown = isOneOf('INVALID_CUSTOM_CART', 'UNKNOWN');
