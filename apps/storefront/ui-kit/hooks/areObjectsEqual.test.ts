import { areObjectsEqual } from './areObjectsEqual';

const nested = {};

it.each([
  ['the same fields', { a: 1, b: nested }, { b: nested, a: 1 }, true],
  ['another value', { a: 1 }, { a: '1' }, false],
  ['equal records that are not the same one', { a: {} }, { a: {} }, false],
  ['one field more', { a: 1 }, { a: 1, b: 2 }, false],
  ['a missing field and one without a value', { a: undefined }, { b: 1 }, false],
])('compares %s', (_, one, other, equal) => {
  expect(areObjectsEqual(one, other)).toBe(equal);
});
