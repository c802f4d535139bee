import type { Order } from '@storefront/features/orders/data/Order';
import { isOrderOfCart, isSameCart } from './isOrderOfCart';

const mug = { item: { id: 'mug', name: 'Mug', variantId: 'red' }, quantity: 2 };
const vase = { item: { id: 'vase', name: 'Vase' }, quantity: 1 };
const order = {
  items: [mug, vase],
  bill: { billTotal: 420.3 },
  dropAddress: { id: 5 },
} as Order;
const cart = { cartItems: [vase, mug], bill: { billTotal: 140.1 * 3 }, serviceableAddressId: '5' };

it.each([
  { name: 'the same in another order', cart, is: true },
  { name: 'a cart that goes nowhere', cart: { ...cart, serviceableAddressId: undefined }, is: true },
  { name: 'another address', cart: { ...cart, serviceableAddressId: '6' }, is: false },
  { name: 'another sum', cart: { ...cart, bill: { billTotal: 420 } }, is: false },
  { name: 'one piece more', cart: { ...cart, cartItems: [vase, { ...mug, quantity: 3 }] }, is: false },
  {
    name: 'another variant',
    cart: { ...cart, cartItems: [vase, { ...mug, item: { id: 'mug', variantId: 'blue' } }] },
    is: false,
  },
])('$name: $is', ({ cart, is }) => {
  expect(isOrderOfCart(order, cart)).toBe(is);
});

it('tells carts apart by where they go', () => {
  expect(isSameCart(cart, { ...cart, cartItems: [mug, vase] })).toBe(true);
  expect(isSameCart(cart, { ...cart, serviceableAddressId: '6' })).toBe(false);
  const file = { ...cart, cartType: 'DIGITAL' as const };
  expect(isSameCart(file, { ...file, serviceableAddressId: '6' })).toBe(true);
});
