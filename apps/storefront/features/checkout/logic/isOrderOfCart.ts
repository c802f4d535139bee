import { isSame } from '@platform/isSame';
import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { dropAddressIdOf } from '@storefront/features/cart/data/deliveryOf';
import type { Order } from '@storefront/features/orders/data/Order';

type Line = { item: { id: string; variantId?: string }; quantity: number; slot?: { start?: number } };

const goodsIn = (lines: readonly Line[]) =>
  lines
    .map(({ item, quantity, slot }) => [item.id, item.variantId || '', quantity, slot?.start ?? ''].join())
    .sort();
const paise = (rupees = 0) => Math.round(rupees * 100);

export type OrderableCart = Pick<
  CartViewData,
  'updatedAt' | 'cartType' | 'cartItems' | 'bill' | 'serviceableAddressId'
>;

const purchaseOf = (lines: readonly Line[], bill?: { billTotal?: number }) => [
  goodsIn(lines),
  paise(bill?.billTotal),
];

/** Whether the order has the cart's products, price and address. */
export function isOrderOfCart(order: Order, cart: OrderableCart) {
  const addressId = dropAddressIdOf(cart);
  const orderedFor = order.dropAddress?.id;
  return (
    isSame(purchaseOf(order.items, order.bill), purchaseOf(cart.cartItems, cart.bill)) &&
    (!addressId || !orderedFor || addressId === String(orderedFor))
  );
}

/** Whether an order of either cart would have the same products, price and address. */
export const isSameCart = (one: OrderableCart, other: OrderableCart) =>
  isSame(purchaseOf(one.cartItems, one.bill), purchaseOf(other.cartItems, other.bill)) &&
  dropAddressIdOf(one) === dropAddressIdOf(other);
