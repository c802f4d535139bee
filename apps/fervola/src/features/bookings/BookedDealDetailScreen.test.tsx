import '@fervola/testing/host';

import { BookedDealDetailDocument } from '@fervola/graphql/generated/bookedDealDetail';
import { BookingsListDetailDocument } from '@fervola/graphql/generated/bookingsListDetail';
import { RedeemDealDocument } from '@fervola/graphql/generated/redeemDeal';
import { noteSuccess } from '@fervola/graphql/recentPayment';
import { getCurrentRouteName, goBack, navigateToScreen } from '@fervola/shell/navigation';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { host } from '@fervola/testing/host';
import { renderScreen } from '@fervola/testing/renderScreen';
import { wholeAnswer } from '@fervola/testing/wholeAnswer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const cancelEntry = { __typename: 'DealsTextBanner', data: { action: { text: 'Cancel booking' } } };
const accepted = { navigationUrl: 'dovezuzavozo://deal-detail/1' };

let bookings = 0;

/** Opens a booking of which each answer says whether it can be cancelled. */
async function open(query: string, ...answers: (object | null | 'failure' | 'lost')[]) {
  const steps: string[] = [];
  host.reloadNativeHome.mockImplementation(() => steps.push('home'));
  serveGraphQL({
    bookedDealDetail: () => {
      const data = [steps.includes('cancelled') ? { __typename: 'DealBillDetails' } : cancelEntry];
      steps.push('page');
      return wholeAnswer(BookedDealDetailDocument, { bookedDealDetail: { data } });
    },
    cancelBooking: () => {
      steps.push('cancel');
      const data = answers.shift();
      if (data && data !== 'failure') steps.push('cancelled');
      if (typeof data === 'string') return { status: 500 };
      const cancelBooking = {
        __typename: 'Cancelled',
        statusCode: 0,
        statusMessage: 'From the server',
        data,
      };
      return { data: { cancelBooking } };
    },
  });
  await renderScreen(`dovezuzavozo://deal-detail/${++bookings}?${query}`);
  return steps;
}

async function cancel() {
  await fireEvent.press(await screen.findByText('Cancel booking'));
  await fireEvent.press(screen.getByText('Yes, cancel'));
}

it('cancels a booking and leaves "Done" as the only way on, to a new home', async () => {
  const steps = await open('dealCategory=EVENTS&source=Details', accepted);
  expect(await screen.findByLabelText('Back')).toBeTruthy();
  expect(screen.queryByText('Done')).toBeNull();
  await cancel();
  await waitFor(() => expect(screen.queryByText('Cancel booking')).toBeNull());
  expect(steps).toEqual(['page', 'home', 'cancel', 'cancelled', 'page']);
  expect(await screen.findByText('Done')).toBeTruthy();
  expect(screen.queryByLabelText('Back')).toBeNull();
});

it('says that a cancellation was refused or lost, and sends it again only when asked to', async () => {
  const steps = await open('dealCategory=RESERVATION', null, 'failure', accepted);
  const failure = 'We could not confirm the cancellation. Please try again.';
  await cancel();
  expect(await screen.findByText(failure)).toBeTruthy();
  await cancel();
  await waitFor(() => expect(steps).toEqual(['page', 'home', 'cancel', 'page', 'home', 'cancel', 'page']));
  expect(await screen.findByText('Cancel booking')).toBeTruthy();
  await cancel();
  await waitFor(() => expect(steps.slice(-3)).toEqual(['cancel', 'cancelled', 'page']));
});

it('sees that a booking was cancelled although the answer got lost', async () => {
  const steps = await open('dealCategory=RESERVATION', 'lost');
  await cancel();
  expect(await screen.findByText('Done')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('Cancel booking')).toBeNull());
  expect(steps.filter(step => step === 'cancel')).toHaveLength(1);
});

it('calls no booking cancelled that was redeemed before', async () => {
  let isRedeemed = false;
  const requests = serveGraphQL({
    bookedDealDetail: () => {
      const banner = { __typename: 'DealBookedSuccessBanner', data: { titleText: 'Redeemed' } };
      const data = [isRedeemed ? banner : cancelEntry];
      return wholeAnswer(BookedDealDetailDocument, { bookedDealDetail: { data } });
    },
    cancelBooking: () => {
      isRedeemed = true;
      return { data: { cancelBooking: { __typename: 'Refused', data: null } } };
    },
  });
  await renderScreen('dovezuzavozo://deal-detail/redeemed?dealCategory=EVENTS&source=Details');
  await cancel();
  expect(await screen.findByText('Redeemed')).toBeTruthy();
  expect(screen.getByLabelText('Back')).toBeTruthy();
  expect(screen.queryByText('Done')).toBeNull();
  expect(requests.filter(({ operationName }) => operationName === 'cancelBooking')).toHaveLength(1);
});

it.each([
  { isLedOn: false, name: 'the answer got lost' },
  { isLedOn: true, name: 'a link had led on before the answer' },
])('shows that vouchers were redeemed although $name', async ({ isLedOn }) => {
  const redeem = { text: 'Redeem', link: 'dovezuzavozo://redeem?canAvail=true', subtext: 'primary' };
  let details: object = { bookingStatus: 'Confirmed', cta: [redeem] };
  const requests = serveGraphQL({
    bookedDealDetail: () => {
      const vouchers = { __typename: 'FervolaRestaurantDeal', data: { details } };
      return wholeAnswer(BookedDealDetailDocument, { bookedDealDetail: { data: [vouchers] } });
    },
    redeemDeal: () => {
      details = { bookingStatus: 'Redeemed' };
      if (!isLedOn) return { status: 500 };
      navigateToScreen('BookingsListDetail');
      return wholeAnswer(RedeemDealDocument, { redeemDeal: { statusCode: 1 } });
    },
  });
  await renderScreen('dovezuzavozo://deal-detail/vouchers?dealCategory=Prebook-Prepaid');
  await fireEvent.press(await screen.findByText('Redeem'));
  await fireEvent.press(screen.getByText('Yes, redeem'));
  if (isLedOn) {
    await waitFor(() => expect(getCurrentRouteName()).toBe('BookingsListDetail'));
    await act(async () => goBack());
  }
  expect(await screen.findByText('Redeemed')).toBeTruthy();
  expect(screen.queryByText('Redeem')).toBeNull();
  expect(requests.filter(({ operationName }) => operationName === 'redeemDeal')).toHaveLength(1);
});

it('tells of a purchase, but not again when it has been cancelled', async () => {
  host.logClevertapEvent.mockClear();
  const steps = await open('dealCategory=Pre-Book&source=DealCart', accepted);
  await cancel();
  await waitFor(() => expect(steps.at(-1)).toBe('page'));
  await screen.findByText('Done');
  expect(host.logClevertapEvent.mock.calls.map(([name]) => name)).toEqual(['Fervola_TOLQ_Deal_Purchase']);
});

it('doesn’t cancel again what was cancelled before the page was opened anew', async () => {
  await open('dealCategory=RESERVATION', accepted);
  await cancel();
  await screen.findByText('Done');
  await screen.unmount();
  bookings--;
  const steps = await open('dealCategory=RESERVATION');
  await cancel();
  await waitFor(() => expect(steps).toEqual(['page', 'home', 'page']));
});

const WAYS_OUT = [
  { query: 'source=Home', back: true, done: true },
  { query: 'dealCategory=EVENTS', back: true, done: false },
  { query: 'dealCategory=EVENTS_POST_PAYMENT', back: false, done: true },
  { query: 'source=DealSuccessAnimation', back: false, done: true },
  { query: 'dealCategory=EVENTS&source=DealCart', back: false, done: true },
];

it.each(WAYS_OUT)('always has a way out: $query', async ({ query, back, done }) => {
  await open(query);
  await screen.findByText('Cancel booking');
  expect(screen.queryAllByLabelText('Back')).toHaveLength(back ? 1 : 0);
  expect(screen.queryAllByText('Done')).toHaveLength(done ? 1 : 0);
});

it('tells the list below that a booking was cancelled after the diner had gone back to it', async () => {
  const details = { text: 'View details', link: 'dovezuzavozo://deal-detail/late?dealCategory=RESERVATION' };
  let bookingStatus = 'Confirmed';
  let answer = () => {};
  serveGraphQL({
    bookingsListDetail: () => {
      const booking = { __typename: 'BookingDealInfo', bookingStatus, offerLogo: {}, actionCta: [details] };
      const list = { __typename: 'DealsInfo', data: { bookedDealList: [booking] } };
      return wholeAnswer(BookingsListDetailDocument, { bookingsListDetail: { data: [list] } });
    },
    bookedDealDetail: () =>
      wholeAnswer(BookedDealDetailDocument, { bookedDealDetail: { data: [cancelEntry] } }),
    cancelBooking: async () => {
      await new Promise<void>(resolve => {
        answer = resolve;
      });
      bookingStatus = 'Cancelled';
      return { data: { cancelBooking: { __typename: 'Cancelled', data: accepted } } };
    },
  });
  await renderScreen('dovezuzavozo://bookings?dealCategory=RESERVATION');
  await fireEvent.press(await screen.findByText('View details'));
  await cancel();
  await fireEvent.press(screen.getByLabelText('Back'));
  expect(await screen.findByText('Confirmed')).toBeTruthy();
  await act(async () => answer());
  expect(await screen.findByText('Cancelled')).toBeTruthy();
});

it('calls a payment successful only when this phone has seen it succeed', async () => {
  const paid = /Your payment was successful/;
  serveGraphQL({ bookedDealDetail: () => ({ status: 500 }) });
  await renderScreen('dovezuzavozo://deal-detail/unseen');
  await screen.findByText('Refresh');
  expect(screen.queryByText(paid)).toBeNull();
  await screen.unmount();
  noteSuccess('seen');
  await renderScreen('dovezuzavozo://deal-detail/seen');
  expect(await screen.findByText(paid)).toBeTruthy();
});
