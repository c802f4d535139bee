import type { ProductRecord } from '../data/CatalogView';
import { inRows, openAtFirst, organiseProducts } from './catalogRows';

const section = (id: string, systemCategory = false) => ({
  id,
  name: id,
  storeId: '42',
  products: ['1'],
  systemCategory,
});
const sections = [
  section('best'),
  section('cups'),
  section('bowls'),
  section('other'),
  section('more', true),
];

it.each([
  { name: 'phone', isWeb: false, open: ['best', 'more'] },
  { name: 'web', isWeb: true, open: ['best', 'cups', 'bowls', 'more'] },
])('opens the first sections and the system ones on the $name', ({ isWeb, open }) => {
  expect(openAtFirst(sections, isWeb)).toEqual(open);
});

it('opens a first section that is a system one once', () => {
  expect(openAtFirst([section('more', true)], false)).toEqual(['more']);
});

it('puts what is in stock first and else keeps the order', () => {
  const data = ['a', 'B', 'c', 'D'].map(id => ({ id, inStock: id < 'a' }) as ProductRecord);
  const organised = organiseProducts({ category: section('cups'), data }).data;
  expect(organised.map(({ id }) => id)).toEqual(['B', 'D', 'a', 'c']);
});

it('leaves the last of an odd number alone in its row', () => {
  expect(inRows([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
});
