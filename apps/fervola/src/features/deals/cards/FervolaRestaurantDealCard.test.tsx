import '@fervola/testing/host';

import { ApolloContextProvider } from '@fervola/graphql/ApolloContextProvider';
import { toastRef } from '@fervola/shell/toast';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { host } from '@fervola/testing/host';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FervolaRestaurantDealCard } from './FervolaRestaurantDealCard';

const SETTINGS = { buildConfig: { mervanProxyUrl: 'http://server/' }, brenzoHeaders: { token: 't' } };
const REFUSED = 'You can redeem the deal only during the mentioned days and time ';
const toast = jest.fn();

beforeEach(() => {
  toastRef.current = { start: toast };
  toast.mockClear();
  host.launchDeeplink.mockClear();
});

const show = (link: string) =>
  render(
    <ApolloContextProvider {...SETTINGS}>
      <ThemeProvider theme={BaseTheme} colorMode="light">
        <FervolaRestaurantDealCard
          bookingStatus="Confirmed"
          orderId="7"
          actionCta={[{ text: 'Redeem', link, subtext: 'primary' }]}
        />
      </ThemeProvider>
    </ApolloContextProvider>,
  );

it('asks first, redeems, can’t be pressed again meanwhile, and goes where the answer leads', async () => {
  let answer = () => {};
  const redeemed = new Promise<void>(resolve => {
    answer = resolve;
  });
  const requests = serveGraphQL({
    redeemDeal: async () => {
      await redeemed;
      const redeemDeal = {
        __typename: 'OrderActionResponse',
        data: { deeplink: 'brenzo://redeemed' },
        statusCode: 1,
        statusMessage: null,
        statusHeading: null,
        errorCodes: [],
      };
      return { data: { redeemDeal } };
    },
  });
  await show('dovezuzavozo://redeem?canAvail=true');
  await fireEvent.press(screen.getByText('Redeem'));
  expect(requests).toHaveLength(0);

  await fireEvent.press(screen.getByText('Yes, redeem'));
  expect(screen.getByTestId('activityIndicator')).toBeTruthy();
  expect(screen.queryByText('Yes, redeem')).toBeNull();
  await act(async () => answer());

  await waitFor(() => expect(screen.queryByTestId('activityIndicator')).toBeNull());
  expect(requests.map(({ operationName }) => operationName)).toEqual(['redeemDeal']);
  expect(host.launchDeeplink.mock.calls).toEqual([['brenzo://redeemed']]);
  expect(toast).not.toHaveBeenCalled();
});

it('never sends a failed redemption again by itself', async () => {
  const requests = serveGraphQL({ redeemDeal: () => ({ errors: [{ message: 'Try again' }] }) });
  await show('dovezuzavozo://redeem?canAvail=true');
  await fireEvent.press(screen.getByText('Redeem'));
  await fireEvent.press(screen.getByText('Yes, redeem'));
  await waitFor(() => expect(toast.mock.calls).toEqual([['Something went wrong', 'error', undefined]]));
  expect(screen.queryByText('Yes, redeem')).toBeNull();
  expect(requests).toHaveLength(1);
});

it('says when it can’t be redeemed now', async () => {
  const requests = serveGraphQL({});
  await show('dovezuzavozo://redeem?canAvail=false');
  await fireEvent.press(screen.getByText('Redeem'));
  expect(toast.mock.calls.map(([message]) => message)).toEqual([REFUSED]);
  expect(requests).toHaveLength(0);
});
