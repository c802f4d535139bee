import type { ProductCategoryRecord } from '../data/CatalogView';
import { catalogSections } from './catalogSections';

const category = (id: string, displayOrder?: number, products = ['1']): ProductCategoryRecord => ({
  id,
  name: id,
  storeId: '42',
  products,
  displayOrder,
});
const badge = (id: string, products = ['1']) => ({ id, name: id, active: true, products });

it.each([
  {
    name: 'puts badges before categories of the same order, each in the order given',
    categories: [category('rings'), category('chains', 0), category('cups', 2), category('gifts', -1)],
    badges: [badge('new'), badge('best')],
    listed: ['gifts', 'new', 'best', 'rings', 'chains', 'cups'],
  },
  {
    name: 'leaves out what has no products',
    categories: [category('rings'), category('empty', 0, [])],
    badges: [badge('new', [])],
    listed: ['rings'],
  },
  { name: 'lists no badges without categories', categories: [], badges: [badge('new')], listed: [] },
])('$name', ({ categories, badges, listed }) => {
  expect(catalogSections(categories, badges, '42').map(({ id }) => id)).toEqual(listed);
});
