import { WINDOW_HEIGHT, WINDOW_WIDTH } from '../constants';
import { getBillLeftText, getBillRightText } from './billTexts';
import { convertDistanceToNumber } from './convertDistanceToNumber';
import { create_UUID } from './create_UUID';
import { currencyFormat } from './currencyFormat';
import { debounce } from './debounce';
import { doDeepClone } from './doDeepClone';
import { getActiveDotLength } from './getActiveDotLength';
import { getDataForMXNWidget } from './getDataForMXNWidget';
import { getDecodedValue } from './getDecodedValue';
import { getFilterObject } from './getFilterObject';
import { getNumberFromString } from './getNumberFromString';
import { getPhoneNumber } from './getPhoneNumber';
import { getWidthHeightStyles } from './getWidthHeightStyles';
import { removeNullValues } from './removeNullValues';
import { shouldResetDealValidation } from './shouldResetDealValidation';
import { stringFollowsRegex } from './stringFollowsRegex';
import { throttle } from './throttle';

describe('amounts and numbers', () => {
  it.each([
    { amount: 1000000, text: '10,00,000' },
    { amount: -1000000, text: '-10,00,000' },
    { amount: 100000, text: '1,00,000' },
    { amount: 999, text: '999' },
    { amount: 1234.5, text: '1,235' },
    { amount: 1234.5, digits: 2, text: '1,234.50' },
    { amount: 'Free', text: 'Free' },
    { amount: Number.NaN, text: 'NaN' },
    { amount: '1234', text: undefined },
    { amount: null, text: undefined },
    { amount: undefined, text: undefined },
  ])('writes $amount as $text', ({ amount, digits, text }) => {
    expect(currencyFormat(amount, digits)).toBe(text);
  });

  it('reads what a text begins with', () => {
    expect(['12.5 km', ' -3', 'far', '', null].map(getNumberFromString)).toEqual([12.5, -3, 0, 0, 0]);
    expect(getNumberFromString(Object.create(null))).toBe(0);
  });

  it('reads a distance as a whole, or takes the usual one', () => {
    expect(['1.5', '', null, 'far', undefined].map(convertDistanceToNumber)).toEqual([1.5, 0, 0, 0.5, 0.5]);
  });
});

it('takes a phone number off a link with one "="', () => {
  expect(['tel:a=12', 'tel:a=1=2', 'tel:12', undefined].map(getPhoneNumber)).toEqual(['12', '', '', '']);
});

it('survives broken escapes and patterns of the server', () => {
  expect(['a%20b%2Fc', '100%', null].map(getDecodedValue)).toEqual(['a b%2Fc', '100%', '']);
  expect(stringFollowsRegex('(', '(')).toBe(false);
  expect(stringFollowsRegex('^BANK', 'BANK10')).toBe(true);
});

describe('records', () => {
  it('copies deeply, functions too', () => {
    const record = { list: [{ a: 1 }], call: () => 1, none: undefined };
    const copy = doDeepClone(record);
    expect(copy).toEqual({ ...record, none: null });
    expect(copy.list[0]).not.toBe(record.list[0]);
  });

  it('keeps only what a style can use', () => {
    expect(removeNullValues({ __typename: 'Style', top: 0, color: null })).toEqual({ top: 0 });
  });

  it('lists the chosen filters by group', () => {
    const selection = { sort: {}, cuisine: { thai: true, 7: false } };
    expect(getFilterObject(selection)).toEqual({ cuisine: [{ value: '7' }, { value: 'thai' }] });
  });
});

describe('layout', () => {
  it('deals tiles into columns', () => {
    const tiles = Array.from({ length: 7 }, (_, id) => Object.freeze({ id }));
    const places = getDataForMXNWidget(2, 3, tiles).map(column => column.map(tile => tile.tileWidgetIndex));
    expect(places).toEqual([
      [0, 3, 6],
      [1, 4],
      [2, 5],
    ]);
    expect(getDataForMXNWidget(0, 3, tiles.slice(0, 2))).toEqual([[{ id: 0 }], [{ id: 1 }]]);
  });

  it.each([
    {
      name: 'absolute sizes',
      sizes: { height: { type: 'TYPE_ABSOLUTE', value: 9 }, width: { type: 'TYPE_ABSOLUTE', value: 8 } },
      style: { height: 9, width: 8 },
    },
    {
      name: 'parts of the window',
      sizes: {
        height: { type: 'X', value: 0.5, reference: 'RELATIVE_DIMENSION_REFERENCE_WIDTH' },
        width: { type: 'X', value: 0.5 },
      },
      style: { height: WINDOW_WIDTH / 2, width: WINDOW_WIDTH / 2 },
    },
    {
      name: 'no values',
      sizes: { height: { type: 'X', value: 0 }, width: { type: 'X', value: 0 } },
      style: { height: WINDOW_HEIGHT, width: 60 },
    },
  ])('takes $name of the server', ({ sizes, style }) => {
    expect(getWidthHeightStyles({ height: 20, width: 60 }, sizes)).toEqual(style);
  });

  it('draws a few dots for many pages', () => {
    const counts = [0, 1, 2, 3, 4, 9];
    expect(counts.map(count => getActiveDotLength(count))).toEqual([3, 0, 2, 3, 3, 3]);
    expect(counts.map(count => getActiveDotLength(count, true))).toEqual([5, 0, 2, 3, 4, 5]);
  });
});

it("prefers the server's texts of a bill", () => {
  const note = 'rounded off';
  expect(getBillLeftText({ id: 'billToPay' }, 'To Pay', note)).toBe('To Pay <em>rounded off</em>');
  expect(getBillLeftText({ id: 'billToPay', leftElement: { text: 'Total' } }, 'To Pay', note)).toBe('Total');
  expect(getBillRightText({ id: 'billAmount' }, 50)).toBe('₹50');
  expect(getBillRightText({ id: 'billAmount' }, 0)).toBe('');
});

it.each([
  { name: 'the last unit', selection: { a: { count: 1 }, b: { count: 0 } }, min: 0, resets: true },
  { name: 'one of two', selection: { a: { count: 2 } }, min: 1, resets: false },
  { name: 'a deal at its minimum', selection: { a: { count: 2 } }, min: 2, resets: true },
  { name: 'one deal beside another', selection: { a: { count: 1 }, b: { count: 1 } }, min: 0, resets: false },
])('frees the selection after $name: $resets', ({ selection, min, resets }) => {
  expect(shouldResetDealValidation({ ...selection, selectedDealValidation: 'x' }, 'a', min)).toBe(resets);
});

it('makes ids that differ', () => {
  const pattern = /^[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;
  expect(create_UUID()).toMatch(pattern);
  expect(create_UUID()).not.toBe(create_UUID());
});

describe('bursts of calls', () => {
  beforeEach(() => jest.useFakeTimers({ now: 0 }));
  afterEach(() => jest.useRealTimers());

  it.each([
    {
      name: 'throttle',
      wrap: (fn: () => void) => throttle(fn, 1000),
      calls: [0, 100, 1100],
      runs: [0, 1100],
    },
    { name: 'debounce', wrap: (fn: () => void) => debounce(fn, 500), calls: [0, 200, 400], runs: [900] },
    {
      name: 'debounce at the start',
      wrap: (fn: () => void) => debounce(fn, 300, true),
      calls: [0, 200, 400, 800],
      runs: [0, 800],
    },
  ])('$name runs at $runs', ({ wrap, calls, runs }) => {
    const times: number[] = [];
    const wrapped = wrap(() => times.push(Date.now()));
    for (const time of calls) setTimeout(wrapped, time);
    jest.runAllTimers();
    expect(times).toEqual(runs);
  });
});
