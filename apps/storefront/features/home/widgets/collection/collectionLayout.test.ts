import { transformCollectionData } from './collectionLayout';

it.each([
  ['', '', ''],
  ['A', 'AAAA', 'AAAA'],
  ['ABC', 'ABCA', 'BCAB'],
  ['ABCDEFGH', 'ABCD', 'EFGH'],
  ['ABCDEFGHI', 'ABCDE', 'FGHIA'],
  ['ABCDEFGHIJ', 'ABCDE', 'FGHIJ'],
])('lays "%s" out as "%s" over "%s"', (cards, first, second) => {
  expect(transformCollectionData([...cards])).toEqual([[...first], [...second]]);
});
