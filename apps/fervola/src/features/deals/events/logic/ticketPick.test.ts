import type { EventLanding } from './eventWidget';
import { changePick, pricePick, type TicketPick } from './ticketPick';

const pick = (count: number, dealId = 'a'): TicketPick => ({ dealId, count });
const limits = { min: 2, max: 4, displayFee: '100' };

describe('changePick', () => {
  it.each([
    { name: 'begins at the least', from: undefined, isIncrement: true, limits, count: 2 },
    { name: 'begins at one without limits', from: undefined, isIncrement: true, limits: {}, count: 1 },
    { name: 'goes up by one', from: pick(2), isIncrement: true, limits, count: 3 },
    { name: 'stays at the most', from: pick(4), isIncrement: true, limits, count: 4 },
    { name: 'goes no further when fewer are left', from: pick(5), isIncrement: true, limits, count: 5 },
    { name: 'begins anew with another kind', from: pick(4, 'b'), isIncrement: true, limits, count: 2 },
    { name: 'goes down by one', from: pick(3), isIncrement: false, limits, count: 2 },
    { name: 'is gone below the least', from: pick(2), isIncrement: false, limits, count: undefined },
    { name: 'is gone below one', from: pick(1), isIncrement: false, limits: {}, count: undefined },
  ])('$name', ({ from, isIncrement, limits: inventory, count }) => {
    expect(changePick(from, isIncrement, 'a', inventory)?.count).toBe(count);
  });
});

describe('pricePick', () => {
  const landing = (inventoryDetails: object) =>
    ({
      data: [
        { __typename: 'EventMedia' },
        { __typename: 'TicketListingEvents', data: { tickets: [{ offerId: 'a', inventoryDetails }] } },
      ],
    }) as EventLanding;

  it.each([
    { fee: '99.9', before: '120', total: '₹299.7', savings: '₹60.3' },
    { fee: '1,299', before: '1,299', total: '₹3897', savings: '' },
    { fee: '500', before: '300', total: '₹1500', savings: '' },
    { fee: '0', before: null, total: 'Free', savings: '' },
  ])('three at $fee, before $before, are $total', ({ fee, before, total, savings }) => {
    const priced = pricePick(pick(3), landing({ displayFee: fee, strikeThroughFee: before }));
    expect(priced).toEqual({ ...pick(3), totalAmount: total, savingsAmount: savings });
  });

  it('has no price for what is no longer sold', () => {
    expect(pricePick(pick(3), landing({ displayFee: '500', isSoldOut: true }))).toBeUndefined();
    expect(pricePick(pick(3, 'gone'), landing({ displayFee: '500' }))).toBeUndefined();
  });
});
