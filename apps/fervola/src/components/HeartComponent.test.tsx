import '@fervola/testing/host';

import { ApolloContextProvider } from '@fervola/graphql/ApolloContextProvider';
import { favouriteDictionaryVariable, proxyConfigVariable } from '@fervola/graphql/clientState';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { host, loginHost } from '@fervola/testing/host';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { ThemeProvider } from '@foundation/theme/ThemeProvider';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { HeartComponent } from './HeartComponent';

const SETTINGS = { buildConfig: { mervanProxyUrl: 'http://server/' }, brenzoHeaders: { token: 't' } };

const hearts = (restaurantId = '12', list = 'first') => (
  <ApolloContextProvider {...SETTINGS}>
    <ThemeProvider key={list} theme={BaseTheme} colorMode="light">
      <HeartComponent restaurantId={restaurantId} isFavorite={false} />
      <HeartComponent restaurantId="12" isFavorite={false} sourceScreen="Detail" />
    </ThemeProvider>
  </ApolloContextProvider>
);

beforeEach(() => {
  proxyConfigVariable({ isFavouriteEnabled: true });
  favouriteDictionaryVariable({});
  host.onRestaurantFavoriteEvent.mockClear();
});

const press = async (index = 0) => fireEvent.press(screen.getAllByTestId(/^heart_/)[index] as never);

it('marks, unmarks and marks again on the server, and all hearts of the restaurant agree', async () => {
  const requests = serveGraphQL({
    markUnmarkFavorite: () => ({ data: { markUnmarkFavorite: { success: true, message: '', link: '' } } }),
  });
  await render(hearts());

  for (const favorite of [true, false, true]) {
    await press();
    const testID = favorite ? 'heart_marked' : 'heart_unmarked';
    await waitFor(() => expect(screen.getAllByTestId(testID)).toHaveLength(2));
    expect(host.onRestaurantFavoriteEvent).toHaveBeenLastCalledWith('12', favorite);
  }
  const asked = requests.filter(({ operationName }) => operationName === 'markUnmarkFavorite');
  expect(asked.map(({ variables }) => variables.favorite)).toEqual([true, false, true]);
});

it('books an answer on the restaurant that was pressed, also when the row shows another by then', async () => {
  let answer = () => {};
  const asked = new Promise<void>(resolve => {
    answer = resolve;
  });
  serveGraphQL({
    markUnmarkFavorite: async () => {
      await asked;
      return { data: { markUnmarkFavorite: { success: true, message: '', link: '' } } };
    },
  });
  const { rerender } = await render(hearts());
  await press();
  await rerender(hearts('13'));
  answer();
  await waitFor(() => expect(screen.getAllByTestId('heart_marked')).toHaveLength(1));
  expect(screen.getAllByTestId(/^heart_/)[0]).toHaveProp('testID', 'heart_unmarked');
});

it('marks a restaurant after a login, which draws the list anew', async () => {
  let answer = () => {};
  const isDrawnAnew = new Promise<void>(resolve => {
    answer = resolve;
  });
  serveGraphQL({
    async markUnmarkFavorite({ headers }) {
      const success = headers.token === 'arjun';
      if (success) await isDrawnAnew;
      const link = success ? '' : 'dovezuzavozo://login';
      return { data: { markUnmarkFavorite: { success, message: '', link } } };
    },
  });
  const { rerender } = await render(hearts());
  await press();
  await waitFor(() => expect(loginHost.openLogin).toHaveBeenCalled());
  await act(() => loginHost.openLogin.mock.lastCall?.[0]({ token: 'arjun' }));
  await rerender(hearts('12', 'second'));
  answer();
  await waitFor(() => expect(screen.getAllByTestId('heart_marked')).toHaveLength(2));
});

it('shows the old state after a failure', async () => {
  serveGraphQL({ markUnmarkFavorite: () => ({ status: 500 }) });
  await render(hearts());
  await press();
  await fireEvent(screen.getByTestId('lottieViewHeart'), 'animationFinish');
  await waitFor(() => expect(screen.queryByTestId('lottieViewHeart')).toBeNull());
  expect(screen.getAllByTestId('heart_unmarked')).toHaveLength(2);
  expect(host.onRestaurantFavoriteEvent).not.toHaveBeenCalled();
});
