import type { Order } from '@storefront/features/orders/data/Order';
import { isOrderOfCart } from './isOrderOfCart';

const mug = { item: { id: 'mug', name: 'Mug', variantId: 'red' }, quantity: 2 };
const vase = { item: { id: 'vase', name: 'Vase' }, quantity: 1 };
const order = {
  items: [mug, vase],
  bill: { billTotal: 420.3 },
  dropAddress: { id: 5 },
} as Order;
const cart = { cartItems: [vase, mug], bill: { billTotal: 140.1 * 3 } };

it.each([
  { name: 'the same in another order', cart, addressId: '5', is: true },
  { name: 'a cart that goes nowhere', cart, addressId: undefined, is: true },
  { name: 'another address', cart, addressId: '6', is: false },
  { name: 'another sum', cart: { ...cart, bill: { billTotal: 420 } }, addressId: '5', is: false },
  { name: 'one piece more', cart: { ...cart, cartItems: [vase, { ...mug, quantity: 3 }] }, is: false },
  {
    name: 'another variant',
    cart: { ...cart, cartItems: [vase, { ...mug, item: { id: 'mug', variantId: 'blue' } }] },
    is: false,
  },
])('$name: $is', ({ cart, addressId, is }) => {
  expect(isOrderOfCart(order, cart, addressId)).toBe(is);
});
