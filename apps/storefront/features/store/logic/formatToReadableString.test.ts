import { formatToReadableString } from './formatToReadableString';

it.each([
  [999, '999'],
  [12.5, '12.5'],
  [-3000, '-3000'],
  [1000, '1 k'],
  [1049, '1 k'],
  [1250, '1.3 k'],
  [999_999, '1000 k'],
  [2_500_000, '2.5 M'],
  [1e9, '1 B'],
  ['2500', '2.5 k'],
  ['12 orders', '12'],
  ['n/a', 'n/a'],
])('%j reads %s', (value, text) => {
  expect(formatToReadableString(value)).toBe(text);
});
