import { BookingsListDetailDocument } from '@fervola/graphql/generated/bookingsListDetail';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { host } from '@fervola/testing/host';
import { renderScreen } from '@fervola/testing/renderScreen';
import { wholeAnswer } from '@fervola/testing/wholeAnswer';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { Linking } from 'react-native';

const detail = { text: 'View details', link: 'dovezuzavozo://deal-detail/123?dealCategory=EVENTS' };
const call = { text: 'Call', link: 'dovezuzavozo://dailer-app?number=98' };

function answer(...bookings: (object | null)[]) {
  const bookedDealList = bookings.map(booking => booking && { __typename: 'BookingDealInfo', ...booking });
  const list = { __typename: 'DealsInfo', data: { header: { title: 'Your bookings' }, bookedDealList } };
  const data = [null, list];
  return wholeAnswer(BookingsListDetailDocument, { bookingsListDetail: { data } });
}

it('asks again after a failure, then shows each booking with what can be done about it', async () => {
  const answers = [
    { status: 500 },
    answer(
      { guestCount: '1', offerLogo: {}, actionCta: [null, detail, null, call, { text: 'Third' }] },
      null,
      { guestCount: '2', dealCategory: 'RESERVATION', actionCta: [detail] },
    ),
  ];
  const requests = serveGraphQL({ bookingsListDetail: () => answers.shift() ?? {} });
  await renderScreen('dovezuzavozo://bookings?dealCategory=EVENTS');
  await fireEvent.press(await screen.findByText('Refresh'));

  const [ticket, table] = await screen.findAllByTestId('bookingCardDetailId');
  const asked = requests.filter(({ operationName }) => operationName === 'bookingsListDetail');
  const variables = { dealCategory: 'EVENTS', restaurantId: '' };
  expect(asked).toMatchObject([{ variables }, { variables }]);
  // The ids that the booking itself lacks are read from its first link.
  expect(within(ticket as never).getByText('ticket')).toBeTruthy();
  expect(within(table as never).getByText('guests')).toBeTruthy();
  expect(screen.getAllByTestId(/-button$/)).toHaveLength(2);

  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await fireEvent.press(screen.getByText('Call'));
  expect(openURL).toHaveBeenCalledWith('tel:98');
  const context = JSON.stringify({ dealOrderId: '123' });
  expect(host.logClickEvent).toHaveBeenLastCalledWith(
    'FV-BookedDealDetail',
    'deal-detail',
    'call-restaurant-click',
    1,
    context,
    expect.anything(),
  );
});
