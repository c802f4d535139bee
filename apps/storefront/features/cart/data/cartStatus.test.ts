import type { CartViewItem } from './CartView';
import { isCustomItemOlderThanOneDay, trimmedProductNames } from './cartLines';
import { getCartErrorStatus, hidePayment } from './cartStatus';

const line = (item: Partial<CartViewItem['item']> = {}): CartViewItem => ({
  quantity: 1,
  item: { id: 'mug', active: true, inStock: true, ...item },
});
const CHANGED = line({ attributesChanged: ['price'] });
const SOLD_OUT = line({ inStock: false });

it.each([
  { status: 'ITEMS_OUT_OF_STOCK', lines: [line(), SOLD_OUT], error: 'ITEM_UNAVAILABLE', hides: true },
  { status: 'ITEMS_OUT_OF_STOCK', lines: [CHANGED, SOLD_OUT], error: 'ALL_ITEM_UNAVAILABLE', hides: true },
  { status: 'ITEMS_INACTIVE', lines: undefined, error: 'ITEM_UNAVAILABLE', hides: false },
  { status: 'STORE_INACTIVE', lines: [line()], error: 'STORE_OFFLINE', hides: true },
  { status: 'NO_USER_ADDRESS_FOUND', lines: [], error: undefined, hides: true },
  { status: 'VALID_CART', lines: [line()], error: undefined, hides: false },
])('takes $status for $error', ({ status, lines, error, hides }) => {
  expect([getCartErrorStatus(lines, status), hidePayment(lines, status)]).toEqual([error, hides]);
});

it.each([
  { names: ['Mug'], text: 'Mug' },
  { names: ['Mug', 'Vase'], text: 'Mug & 1 more item' },
  { names: ['Mug', 'Vase', 'Bowl'], text: 'Mug & 2 more items' },
  { names: ['x'.repeat(30)], text: `${'x'.repeat(30)}...` },
  { names: [], text: undefined },
])('names $names.length products as "$text"', ({ names, text }) => {
  expect(trimmedProductNames(names.map(name => line({ name })))).toBe(text);
});

it('counts a custom product as old from its first full day on', () => {
  const day = 86_400;
  jest.useFakeTimers({ now: 2 * day * 1000 });
  expect([day + 1, day].map(isCustomItemOlderThanOneDay)).toEqual([false, true]);
  jest.useRealTimers();
});
