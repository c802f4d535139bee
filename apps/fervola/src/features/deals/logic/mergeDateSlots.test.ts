import type { BuyDealLandingQuery } from '@fervola/graphql/generated/buyDealLanding';
import { type CombinedOffers, widgetNamed } from '../data/buyDealLanding';
import { mergeDateSlots } from './mergeDateSlots';
import { offersOfSlot } from './offersOfSlot';

/** A deal's page, whose dates from `first` on have one slot group each, named after `answer`, or none. */
const page = (answer: string, withSlots: boolean[], first = 1) =>
  ({
    buyDealLanding: {
      payCta: { text: answer },
      data: [
        {
          __typename: 'BuyDealWidget',
          data: {
            dates: withSlots.map((has, at) => ({
              time: `2026-05-0${first + at}`,
              slotGroups: has ? [{ title: answer }] : null,
            })),
          },
        },
        { __typename: 'CombinedTicketListingInfo', data: { header: { title: answer } } },
      ],
    },
  }) as unknown as BuyDealLandingQuery;

const slotsOf = ({ buyDealLanding }: BuyDealLandingQuery) =>
  widgetNamed(buyDealLanding, 'BuyDealWidget')?.data?.dates?.map(date => date?.slotGroups?.[0]?.title ?? '-');

it.each([
  {
    name: 'keeps the slots that came with the page',
    datesCount: 2,
    held: [true, true, false, true],
    fresh: [false, false, true, false],
    slots: ['held', 'held', 'fresh', '-'],
  },
  {
    name: 'has only the chosen date’s slots when dates come one by one',
    datesCount: 1,
    held: [true, false, false],
    fresh: [false, false, true],
    slots: ['-', '-', 'fresh'],
  },
  {
    name: 'follows a list that has grown',
    datesCount: 5,
    held: [true],
    fresh: [false, true],
    slots: ['held', 'fresh'],
  },
  {
    name: 'gives no date the slots of another after midnight',
    datesCount: 2,
    held: [true, true, false, false],
    fresh: [false, false, true, false],
    first: 2,
    slots: ['held', '-', 'fresh', '-'],
  },
])('$name', ({ datesCount, held, fresh, first, slots }) => {
  const before = page('held', held);
  const merged = mergeDateSlots(before, page('fresh', fresh, first), datesCount);
  expect(slotsOf(merged)).toEqual(slots);
  expect(merged.buyDealLanding?.payCta?.text).toBe('held');
  expect(widgetNamed(merged.buyDealLanding, 'CombinedTicketListingInfo')?.data?.header?.title).toBe('fresh');
  expect(before).toEqual(page('held', held));
});

it('keeps the page when the answer is empty', () => {
  const held = page('held', [true]);
  expect(mergeDateSlots(held, { ...held, buyDealLanding: null }, 5)).toBe(held);
});

it('offers at a time what is sold then, with that time’s own seats', () => {
  const listings = [[{ ticketId: 7, displayFee: '₹49' }, { ticketId: 8 }], [{ ticketId: 9 }], null];
  const offers = {
    ticketListings: listings.map(ticketDetails => ({ ticketDetails })),
  } as unknown as CombinedOffers;

  const narrowed = offersOfSlot(offers, { '7': { availableInventoryCount: 3 }, '10': {} });
  expect(narrowed.ticketListings).toEqual([
    { ticketDetails: [{ ticketId: 7, displayFee: '₹49', availableInventoryCount: 3 }] },
    null,
    null,
  ]);
  expect(offersOfSlot(offers, null)).toBe(offers);
});
