import { getTextsByProductType, type ProductType, useItemsGist } from './widgetOrderTexts';

const item = (name: string, quantity = 1, variantOptionValues?: string[]) => ({
  name,
  quantity,
  variantOptionValues,
});

it.each([
  { items: undefined, gist: '' },
  { items: [item('Mug')], gist: 'Mug x 1' },
  { items: [item('Mug', 1, ['Red', 'L']), item('Bowl', 2)], gist: 'Mug (Red • L) x 1, Bowl x 2' },
  { items: [item(''), { name: 'Mug' }], gist: 'Mug x 1' },
  { items: [item('A'), item('B', 2), item('C'), item('D')], gist: 'A x 1, B x 2 and 2 more' },
])('sums up as “$gist”', ({ items, gist }) => {
  expect(useItemsGist(items)).toBe(gist);
});

const texts = (productType: ProductType, subStatus: string, cancellationReason?: string) =>
  getTextsByProductType({ storeName: 'Kiln', productType, subStatus, cancellationReason });

it.each<[ProductType, string, string]>([
  ['PHYSICAL', 'DELIVERED', 'Order delivered'],
  ['DIGITAL', 'DELIVERED', 'Order Completed'],
  ['PLAN', 'DELIVERED', 'Order Confirmed'],
  ['DIGITAL', 'PENDING', 'Order confirmation pending'],
  // A file is neither packed nor sent.
  ['DIGITAL', 'ACCEPTED', 'Order Confirmed'],
  ['PHYSICAL', 'constructor', ''],
])('%s %s is titled “%s”', (productType, subStatus, title) => {
  expect(texts(productType, subStatus).title).toBe(title);
});

it('has a text for a cancellation without a known reason only when the shopper’s side cancelled', () => {
  expect(texts('PHYSICAL', 'CANCELLED_USER', 'NEW').description).toBe('This order was cancelled');
  expect(texts('PHYSICAL', 'CANCELLED_SELLER', 'NEW').description).toBe('');
});

it('asks to pay only for what can still be had', () => {
  expect(texts('DIGITAL', 'PAYMENT_FAILED').description).toBe('Click here to complete the payment');
  expect(texts('PHYSICAL', 'PAYMENT_FAILED').description).toMatch('would be refunded');
});
