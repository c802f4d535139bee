import '@fervola/testing/host';

import { host } from '@fervola/testing/host';
import {
  getBookinSuccessScreenName,
  getDealCategoryScreenName,
  getDealPriceObjectName,
} from './analyticsNames';
import { getSinglePageSubPage, getSubPage } from './categories';
import { getToastMessage } from './getToastMessage';
import { launchDeeplinkForCombinedInventoryMigration, launchDeeplinkForPayBillMigration } from './hostLinks';

it.each([
  { category: 'EVENTS', screen: 'EventTicketBooking', price: 'buy-deal', success: 'BookedDealDetail' },
  { category: 'RESERVATION', screen: 'TableBooking', price: 'book-table', success: 'BookingSuccess' },
  { category: undefined, screen: 'DealSelection', price: 'buy-deal', success: 'BookedDealDetail' },
  { category: 'constructor', screen: 'DealSelection', price: 'buy-deal', success: 'BookedDealDetail' },
  { category: '', screen: '', price: '', success: 'BookedDealDetail' },
])('names the screens of "$category"', ({ category, screen, price, success }) => {
  expect(getDealCategoryScreenName(category)).toBe(screen);
  expect(getDealPriceObjectName(category)).toBe(price);
  expect(getBookinSuccessScreenName(category)).toBe(success);
});

it('knows the sub-pages of tickets', () => {
  expect(getSubPage('EVENTS')).toBe('FERVOLA_EVENTS');
  expect(getSinglePageSubPage('EVENTS')).toBe('FERVOLA_DEAL_PURCHASE_DATES_AND_SLOTS');
});

it.each([
  [0, 2, 'date', /^No seats available for the selected day/],
  [3, 4, 'date', /^This date only has 3 seats available/],
  [5, 4, 'date', /^$/],
  [5, 4, 'slotgroup', /^This slot only has 5 seats available/],
  [0, 4, 'slotgroup', /^All seats for the selected slot are booked/],
  [5, 4, 'slot', /^All seats for the selected slot are booked/],
] as const)('tells of %i seats for %i guests by %s', (available, requested, choice, text) => {
  expect(getToastMessage(available, requested, choice)).toMatch(text);
});

describe('links for the host', () => {
  const launched = () => host.launchDeeplink.mock.calls.map(([link]) => link);
  beforeEach(() => jest.clearAllMocks());

  it('carry only what is known of the bill', () => {
    launchDeeplinkForPayBillMigration('5', 'fervola_rdp', 'FERVOLA', '', {});
    launchDeeplinkForPayBillMigration('5', 'fervola_rdp', 'FERVOLA', 'TOLQ', { a: 1 });
    expect(launched()).toEqual([
      'dovezuzavozo://pay/5?source=fervola_rdp&cartType=FERVOLA',
      'dovezuzavozo://pay/5?source=fervola_rdp&cartType=FERVOLA&dealCategory=TOLQ&ticketCtx={"a":1}',
    ]);
  });

  it('complete the link of a booking', () => {
    launchDeeplinkForCombinedInventoryMigration('dovezuzavozo://buydeal?a=1', 'Book a table');
    launchDeeplinkForCombinedInventoryMigration('dovezuzavozo://buydeal?datesCount=2&source=x', 'y');
    expect(launched()).toEqual([
      'dovezuzavozo://buydeal?a=1&datesCount=5&source=Book%20a%20table',
      'dovezuzavozo://buydeal?datesCount=2&source=x',
    ]);
  });
});
