import { isSame } from '@platform/isSame';
import type { CartViewData } from '@storefront/features/cart/data/CartView';
import type { Order } from '@storefront/features/orders/data/Order';

type Line = { item: { id: string; variantId?: string }; quantity: number; slot?: { start?: number } };

const goodsIn = (lines: readonly Line[]) =>
  lines
    .map(({ item, quantity, slot }) => [item.id, item.variantId || '', quantity, slot?.start ?? ''].join())
    .sort();
const paise = (rupees = 0) => Math.round(rupees * 100);

export type OrderableCart = Pick<CartViewData, 'updatedAt' | 'cartItems' | 'bill'>;

/** Whether the order has the cart's products, price and address. */
export function isOrderOfCart(order: Order, { cartItems, bill }: OrderableCart, addressId?: string | number) {
  const orderedFor = order.dropAddress?.id;
  return (
    isSame(goodsIn(order.items), goodsIn(cartItems)) &&
    paise(order.bill.billTotal) === paise(bill?.billTotal) &&
    (!addressId || !orderedFor || String(addressId) === String(orderedFor))
  );
}
