import '@fervola/testing/host';

import { goBack, navigateToScreen } from '@fervola/shell/navigation';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { renderScreen } from '@fervola/testing/renderScreen';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

type Variables = { date?: string; datesCount?: number };

/** Three dates, the first of them sold out; each has one slot group, named after its date, when asked for. */
function deal({ date, datesCount = 0 }: Variables, days = ['Mon', 'Tue', 'Wed']) {
  const dates = days.map((day, at) => ({
    __typename: 'DealDate',
    day,
    date: `${day} 1`,
    time: day,
    availableInventoryCount: at && 9,
    inventorySoldOut: null,
    subtext: null,
    slotGroups: (date ? date === day : at < datesCount)
      ? [
          {
            __typename: 'SlotGroup',
            id: 1,
            title: null,
            subtitle: `Slots of ${day}`,
            isSlotExpanded: false,
            availableInventoryCount: 9,
            availableInventoryText: null,
            slots: [],
          },
        ]
      : null,
  }));
  const ticket = {
    __typename: 'TicketDetailData',
    dealPrice: null,
    displayFee: null,
    strikethroughFee: null,
    offer: null,
    minMaxCover: null,
    menuImages: null,
  };
  const calendar = {
    __typename: 'DealDatesData',
    title: 'When?',
    slotTitle: 'Time',
    initialSlotsNo: 6,
    dates,
  };
  return {
    data: {
      buyDealLanding: {
        __typename: 'BuyDealLandingResponse',
        assets: null,
        dealCategory: null,
        payCta: null,
        data: [
          { __typename: 'TicketDetail', type: 'TicketDetail', data: ticket },
          { __typename: 'BuyDealWidget', type: 'BuyDealWidget', data: calendar, slotGroupData: [] },
        ],
      },
    },
  };
}

const LINK = 'dovezuzavozo://buydeal?restaurantId=1&ticketId=2&datesCount=1';
const addGuest = async () => fireEvent.press(await screen.findByText('Add'));

it('chooses the first date with room, and asks for its slots', async () => {
  const requests = serveGraphQL({ buyDealLanding: ({ variables }) => deal(variables) });
  await renderScreen(LINK);
  await addGuest();
  expect(await screen.findByText('Slots of Tue')).toBeTruthy();
  const asked = requests.filter(({ operationName }) => operationName === 'buyDealLanding');
  expect(asked.map(({ variables }) => variables)).toEqual([
    { restaurantId: '1', ticketId: '2', datesCount: 1, subPage: '' },
    {
      restaurantId: '1',
      ticketId: '2',
      datesCount: 1,
      date: 'Tue',
      subPage: 'FERVOLA_DEAL_PURCHASE_DATES_AND_SLOTS',
    },
  ]);
});

it('shows the slots of the date chosen last, whichever answer comes last', async () => {
  const late: (() => void)[] = [];
  serveGraphQL({
    buyDealLanding: async ({ variables }) => {
      if (variables.date === 'Tue') await new Promise<void>(resolve => late.push(resolve));
      return deal(variables);
    },
  });
  await renderScreen(LINK);
  await addGuest();
  await fireEvent.press(await screen.findByText('Wed'));
  expect(await screen.findByText('Slots of Wed')).toBeTruthy();
  for (const answer of late) answer();
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(screen.getByText('Slots of Wed')).toBeTruthy();
});

const chosenDate = () => screen.queryByRole('radio', { checked: true });

it('keeps the chosen date when the first has passed and a try fails, and chooses no other when it has passed, too', async () => {
  let days = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu'];
  let isDown = false;
  serveGraphQL({
    buyDealLanding: ({ variables }) => (isDown ? { status: 500 } : deal(variables, days)),
  });
  await renderScreen(LINK);
  await addGuest();
  days = days.slice(1);
  await fireEvent.press(await screen.findByText('Tue'));
  expect(await screen.findByText('Slots of Tue')).toBeTruthy();
  expect(chosenDate()).toHaveTextContent(/Tue/);

  const returnToPage = async () => {
    await act(async () => navigateToScreen('BookingsListDetail'));
    await act(async () => goBack());
  };
  isDown = true;
  await returnToPage();
  const retry = await screen.findByText('Refresh');
  isDown = false;
  await fireEvent.press(retry);
  expect(await screen.findByText('Slots of Tue')).toBeTruthy();
  expect(chosenDate()).toHaveTextContent(/Tue/);

  days = ['Sat', 'Wed', 'Thu'];
  await returnToPage();
  expect(await screen.findByText('Wed')).toBeTruthy();
  expect(chosenDate()).toBeNull();
  expect(screen.queryByText(/Slots of|Something went wrong/)).toBeNull();
});

it('offers another try for a deal that has ended meanwhile', async () => {
  const ended = deal({});
  ended.data.buyDealLanding.data = [];
  const answers = [ended];
  serveGraphQL({ buyDealLanding: ({ variables }) => answers.shift() ?? deal(variables) });
  await renderScreen(LINK);
  await fireEvent.press(await screen.findByText('Refresh'));
  expect(await screen.findByText('Add')).toBeTruthy();
});

it('stops waiting when the slots of a date fail, and asks for them again', async () => {
  let isDown = true;
  serveGraphQL({
    buyDealLanding: ({ variables }) => (variables.date && isDown ? { status: 500 } : deal(variables)),
  });
  await renderScreen(LINK);
  await addGuest();
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  await waitFor(() => expect(screen.queryByTestId('dealSlotsShimmer')).toBeNull());
  isDown = false;
  await fireEvent.press(screen.getByText('Refresh'));
  expect(await screen.findByText('Slots of Tue')).toBeTruthy();
});
