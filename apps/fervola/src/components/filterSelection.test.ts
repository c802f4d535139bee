import { chooseOnly, splitSort, toggleFilter } from './filterSelection';

const applied = { cuisine: { thai: true }, sort: { rating: true } };

describe('a selection of filters', () => {
  it.each([
    {
      name: 'takes one more option of a group',
      next: toggleFilter(applied, { id: 'dosa', parentId: 'cuisine' }),
      filters: { cuisine: { thai: true, dosa: true } },
      sort: 'rating',
    },
    {
      name: 'keeps the group of its last option',
      next: toggleFilter(applied, { id: 'thai', parentId: 'cuisine' }),
      filters: { cuisine: {} },
      sort: 'rating',
    },
    {
      name: 'has one sort',
      next: chooseOnly(applied, { id: 'near', parentId: 'sort' }),
      filters: { cuisine: { thai: true } },
      sort: 'near',
    },
    {
      name: 'is left alone by an option without a group',
      next: toggleFilter(applied, { id: 'x' }),
      filters: { cuisine: { thai: true } },
      sort: 'rating',
    },
    { name: 'may lack a sort', next: { cuisine: {} }, filters: { cuisine: {} }, sort: null },
  ])('$name', ({ next, filters, sort }) => {
    expect(splitSort(next)).toEqual([filters, sort]);
  });
});
