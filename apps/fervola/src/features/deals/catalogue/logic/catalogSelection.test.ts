import type { CatalogSelection, ModifyDealValue } from '../../cards/logic/prepaidDeal';
import { changeOf, selectedItemsOf, totalsOf } from './catalogSelection';

const lunch = { min: 3, max: 5, displayFeeRaw: 99.9, strikeThroughFeeRaw: 120, dealValidation: 'lunch' };
const chosen = (count: number) => ({ count, inventoryDetail: lunch });
const group = { selectedDealValidation: 'lunch' };

describe('changeOf', () => {
  const cases: {
    name: string;
    selection: CatalogSelection;
    change: Parameters<ModifyDealValue>;
    count: number;
    group?: string;
  }[] = [
    {
      name: 'begins at the least',
      selection: {},
      change: [true, 'a', lunch, 0, false],
      count: 3,
      group: 'lunch',
    },
    {
      name: 'goes up by one',
      selection: { a: chosen(3), ...group },
      change: [true, 'a', lunch, 0, false],
      count: 4,
      group: 'lunch',
    },
    {
      name: 'drops from the least to none, and frees the other groups',
      selection: { a: chosen(3), ...group },
      change: [false, 'a', lunch, 0, false],
      count: 0,
    },
    {
      name: 'keeps the group for another deal',
      selection: { a: chosen(3), b: chosen(3), ...group },
      change: [false, 'a', lunch, 0, false],
      count: 0,
      group: 'lunch',
    },
    {
      name: 'takes the count of the sheet as it is',
      selection: { a: chosen(3), ...group },
      change: [false, 'a', lunch, 5, true],
      count: 5,
      group: 'lunch',
    },
  ];

  it.each(cases)('$name', ({ selection, change, count, group: kept }) => {
    const changed = changeOf(selection, ...change);
    expect(changed).toEqual({ a: { count, inventoryDetail: lunch }, selectedDealValidation: kept });
  });
});

it('leaves what was brought back to none out of the sums and the cart, and is exact to the paisa', () => {
  const selection = { b: chosen(3), ...group, a: chosen(0), c: chosen(1) };
  // Plain addition gives 399.59999999999997 or worse, depending on the order of the deals.
  expect(totalsOf(selection)).toEqual({ quantity: 4, total: 399.6, savings: 80.4 });
  expect(selectedItemsOf(selection, '12')).toEqual([
    { itemId: '12-b', meta: {}, quantity: 3, serviceLine: 'FERVOLA' },
    { itemId: '12-c', meta: {}, quantity: 1, serviceLine: 'FERVOLA' },
  ]);
});
