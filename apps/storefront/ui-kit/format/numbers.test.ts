import {
  formatNumberWithIndianSystem,
  getNumber,
  getNumberInShorthandFormat,
  isNumber,
  isValidMobileNumber,
  isValidPincode,
} from './numbers';

it.each([12, -0.5, '12', ' 12\n', '1e3', '.5', '5.', '0x1F'])('takes %j for a number', value => {
  expect(isNumber(value)).toBe(true);
});

it.each([Number.NaN, Infinity, '', ' \n', '12kg', '1,200', '-0x1F', 'Infinity', true, undefined, null, [1]])(
  'takes %j for no number',
  value => {
    expect(getNumber(value)).toBe(false);
  },
);

it('tells zero from no number', () => {
  expect([getNumber(' 42 '), getNumber(0)]).toEqual([42, 0]);
});

it.each([
  ['abc', '0'],
  [undefined, '0'],
  [0, '0'],
  [999, '999'],
  [999.5, '999.5'],
  [1000, '1.0K'],
  [1050, '1.1K'],
  [1150, '1.1K'],
  [1250, '1.3K'],
  [1950, '1.9K'],
  [1999, '2.0K'],
  // The unit is chosen before the rounding.
  [999_999, '1000.0K'],
  [1_000_000, '1.0M'],
  [1_000_000_000, '1.0B'],
  [-2500, '-2.5K'],
  ['2500', '2.5K'],
])('counts %j as %s', (value, text) => {
  expect(getNumberInShorthandFormat(value)).toBe(text);
});

it.each([
  [0, '₹0'],
  [-0, '₹0'],
  [100, '₹100'],
  [1234, '₹1,234'],
  [100_000, '₹1,00,000'],
  [10_000_000, '₹1,00,00,000'],
  [10.1, '₹10.10'],
  [99.999, '₹99.99'],
  [2.675, '₹2.67'],
  [0.1 + 0.2, '₹0.30'],
  // As floating-point numbers these are slightly less than their exact amount.
  [8.2 * 3, '₹24.60'],
  [4.35 * 100, '₹435'],
  [1000.3 - 1000, '₹0.30'],
  [-1234.5, '-₹1,234.50'],
  ['499', '₹499'],
  [null, '₹0'],
  [undefined, '₹0'],
])('prices %j at %s', (price, text) => {
  expect(formatNumberWithIndianSystem(price, { showRupeeSymbol: true })).toBe(text);
  expect(formatNumberWithIndianSystem(price)).toBe(text.replace('₹', ''));
});

it.each([
  ['9845012345', true],
  ['0845012345', true],
  ['984501234', false],
  ['98450123456', false],
  ['+845012345', false],
  ['98450 2345', false],
  ['', false],
])('mobile number %j: %s', (text, isValid) => {
  expect(isValidMobileNumber(text)).toBe(isValid);
});

it.each([
  ['560001', true],
  ['56000', false],
  ['5600011', false],
  ['56000A', false],
])('pincode %j: %s', (text, isValid) => {
  expect(isValidPincode(text)).toBe(isValid);
});
