import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { ARD_EVENTS_NAMES } from '../data/events';

type Field = 'cartId' | 'cartType' | 'billAmount';

/**
 * The event for the next step from a cart's sheet. Collectors expect the fields in the order of each sheet.
 */
export function proceedEvent(
  cart: CartViewData | null,
  fields: readonly Field[] = ['cartId', 'cartType', 'billAmount'],
) {
  const billAmount = cart?.bill?.billTotal ?? ZERO_PRICE;
  const known = { cartId: cart?.id, cartType: cart?.cartType, billAmount };
  return {
    category: billAmount === ZERO_PRICE ? ARD_EVENTS_NAMES.BUY_FREE : ARD_EVENTS_NAMES.PROCEED,
    label: cart?.id,
    context: Object.fromEntries(fields.map(field => [field, known[field]])) as Partial<typeof known>,
  };
}
