import { currentLocationVariable } from '@fervola/graphql/clientState';
import { HomeBaseDocument } from '@fervola/graphql/generated/homeBase';
import { HomeListingDocument } from '@fervola/graphql/generated/homeListing';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { emitHostEvent, host } from '@fervola/testing/host';
import { renderScreen } from '@fervola/testing/renderScreen';
import { wholeAnswer } from '@fervola/testing/wholeAnswer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';

it('draws one search bar, its own, though the server names one, too', async () => {
  host.fetchCurrentLocation.mockImplementation(answer => answer({ latitude: 12, longitude: 77 }));
  const heading = { __typename: 'GridWidget_TextBoxV2', data: { text: 'Tables for tonight' } };
  const data = [{ __typename: 'SearchBar', type: 'SearchBar' }, heading];
  serveGraphQL({ homeBase: () => wholeAnswer(HomeBaseDocument, { homeBase: { data } }) });
  await renderScreen('dovezuzavozo://home');
  expect(await screen.findByText('Tables for tonight')).toBeTruthy();
  expect(screen.getAllByTestId('searchBarTestID')).toHaveLength(1);
});

it('writes the address in light letters only once the dark backdrop lies behind it', async () => {
  host.fetchCurrentLocation.mockImplementation(answer =>
    answer({ latitude: 12, longitude: 77, areaName: 'Indiranagar' }),
  );
  jest.spyOn(Image, 'prefetch').mockReturnValue(new Promise(() => {}));
  const theme = { theme: 'THEME_TYPE_DARK', backgroundImage: 'evening.png' };
  const configs = { THEME_DROP: { data: theme }, POPUP: null };
  serveGraphQL({ homeBase: () => wholeAnswer(HomeBaseDocument, { homeBase: { data: [], configs } }) });
  await renderScreen('dovezuzavozo://home');
  const colour = () => StyleSheet.flatten(screen.getByText('Indiranagar').props.style).color;
  const backdrop = await screen.findByTestId('themeBackdrop');
  const onWhite = colour();
  await fireEvent(backdrop, 'load', { nativeEvent: { source: { width: 390, height: 330 } } });
  expect(colour()).not.toBe(onWhite);
});

it.each([
  { name: 'at once', delay: 0 },
  { name: 'after the home’s outline', delay: 600 },
])('asks for the home a single time when it comes $name', async ({ delay }) => {
  host.fetchCurrentLocation.mockImplementation(answer => answer({ latitude: 12, longitude: 77 }));
  const data = [{ __typename: 'GridWidget_TextBoxV2', data: { text: 'Tables for tonight' } }];
  const requests = serveGraphQL({
    async homeBase() {
      await new Promise(resolve => setTimeout(resolve, delay));
      return wholeAnswer(HomeBaseDocument, { homeBase: { data } });
    },
    homeListing: () => wholeAnswer(HomeListingDocument, { homeListing: { data: [] } }),
  });
  await renderScreen('dovezuzavozo://home');
  expect(await screen.findByText('Tables for tonight')).toBeTruthy();
  await waitFor(() =>
    expect(requests.some(({ operationName }) => operationName === 'homeListing')).toBe(true),
  );
  expect(requests.filter(({ operationName }) => operationName === 'homeBase')).toHaveLength(1);
});

it.each([
  { name: 'comes back to the home', isDrawn: true },
  { name: 'signs in just before it is drawn', isDrawn: false },
])('asks anew when another diner $name', async ({ isDrawn }) => {
  // Until its pictures are there, the home waits a moment longer.
  jest.spyOn(Image, 'prefetch').mockReturnValue(new Promise(() => {}));
  const place = { latitude: 12, longitude: 77, areaName: 'Indiranagar', city: 'Bengaluru' };
  host.fetchCurrentLocation.mockImplementation(answer => answer(place));
  serveGraphQL({
    homeBase({ headers }) {
      const data = [{ __typename: 'GridWidget_TextBoxV2', data: { text: `For ${headers.token}` } }];
      return wholeAnswer(HomeBaseDocument, { homeBase: { data } });
    },
  });
  await renderScreen('dovezuzavozo://home', { brenzoHeaders: { token: 'meera', userId: '1' } });
  if (isDrawn) await screen.findByText('For meera');
  const mervanHeaders = { token: 'arjun', userId: '2' };
  await act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', { mervanHeaders, mervanLocation: place }));
  expect(await screen.findByText('For arjun')).toBeTruthy();
});

it('is found anew after a day', async () => {
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  host.fetchCurrentLocation.mockImplementation(answer => answer({ latitude: 12, longitude: 77 }));
  let text = 'Dinner tomorrow';
  serveGraphQL({
    homeBase() {
      const data = [{ __typename: 'GridWidget_TextBoxV2', data: { text } }];
      return wholeAnswer(HomeBaseDocument, { homeBase: { data } });
    },
  });
  await renderScreen('dovezuzavozo://home');
  await screen.findByText('Dinner tomorrow');
  text = 'Dinner today';
  await act(() => emitHostEvent('FERVOLA_ONBLUR_EVENT', undefined));
  const tomorrow = Date.now() + 86_400_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  await act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', null));
  clock.mockRestore();
  expect(await screen.findByText('Dinner today')).toBeTruthy();
});

it('asks nothing for a diner who left before the host knew the place', async () => {
  currentLocationVariable({});
  host.fetchCurrentLocation.mockImplementation(() => {});
  const data = [{ __typename: 'GridWidget_TextBoxV2', data: { text: 'Tables for tonight' } }];
  const requests = serveGraphQL({
    homeBase: () => wholeAnswer(HomeBaseDocument, { homeBase: { data } }),
  });
  const { unmount } = await renderScreen('dovezuzavozo://home', { brenzoHeaders: { token: 'meera' } });
  await unmount();
  host.fetchCurrentLocation.mockImplementation(answer => answer({ latitude: 12, longitude: 77 }));
  await renderScreen('dovezuzavozo://home', { brenzoHeaders: { token: 'arjun' } });
  await screen.findByText('Tables for tonight');
  const asked = requests.filter(({ operationName }) => operationName === 'homeBase');
  expect(asked.map(({ headers }) => headers.token)).not.toContain('meera');
});

it('filters the restaurants of the place where the diner is by now', async () => {
  const place = { latitude: 12, longitude: 77, areaName: 'Indiranagar', city: 'Bengaluru' };
  host.fetchCurrentLocation.mockImplementation(answer => answer(place));
  const seafood = { id: 'seafood', parentId: 'cuisine', label: 'Seafood' };
  const filters = { __typename: 'InlineViewFilterSortWidget', data: { easyFilters: [seafood] } };
  const requests = serveGraphQL({
    homeBase: () => wholeAnswer(HomeBaseDocument, { homeBase: { data: [] } }),
    homeListing: () => wholeAnswer(HomeListingDocument, { homeListing: { data: [filters] } }),
  });
  const listings = () => requests.filter(({ operationName }) => operationName === 'homeListing');
  await renderScreen('dovezuzavozo://home');
  await fireEvent.press(await screen.findByText('Filters'));
  const mervanLocation = { latitude: 19, longitude: 72, areaName: 'Bandra', city: 'Mumbai' };
  await act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', { mervanLocation }));
  await waitFor(() => expect(listings()).toHaveLength(2));

  await fireEvent.press(screen.getAllByText('Seafood').at(-1) as never);
  await fireEvent.press(screen.getByText('Apply'));
  await waitFor(() => expect(listings()).toHaveLength(3));
  expect(listings()[2]?.variables).toMatchObject({ latitude: 19, longitude: 72, isFiltered: 1 });
});

it('shows all restaurants when what stands above them can’t be had', async () => {
  host.fetchCurrentLocation.mockImplementation(answer => answer({ latitude: 12, longitude: 77 }));
  const heading = (text: string) => ({ __typename: 'GridWidget_TextBoxV2', data: { text } });
  const data = ['First', 'Second', 'Third', 'Fourth', 'Last'].map(heading);
  serveGraphQL({
    homeBase: () => ({ errors: [{ message: 'down' }] }),
    homeListing: () => wholeAnswer(HomeListingDocument, { homeListing: { data } }),
  });
  await renderScreen('dovezuzavozo://home');
  await screen.findByText('First');
  const list = screen.getByTestId('smartListView');
  await waitFor(() => expect(list.props.data.at(-1)).toMatchObject(heading('Last')));
});
