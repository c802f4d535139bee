import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

const found = (names: string[], nextPageCursor = '') => ({
  results: [
    {
      searchType: 'STORE',
      totalHits: names.length,
      data: names.map(name => ({ id: name, name, slug: name.toLowerCase() })),
    },
  ],
  nextPageCursor,
});
const searchFor = (query: string) =>
  `GET /search?query=${query}&searchType=STORE&cursor=&pageSize=&queryType=keyword`;
const field = () => screen.getByTestId('doriv-search-screen-input');
const type = (text: string) => fireEvent.changeText(field(), text);
const pause = (ms: number) => act(() => new Promise(resolve => setTimeout(resolve, ms)));

it('searches once the typing pauses, then keeps up with each letter, whatever comes late', async () => {
  let answerLate = (_: unknown) => {};
  const { asked } = serveConsumer({
    [searchFor('lu')]: new Promise(resolve => {
      answerLate = resolve;
    }),
    [searchFor('lun')]: found(['Lune']),
  });
  const searches = () => asked.filter(request => request.startsWith('GET /search'));
  await renderScreen('Search', {});
  await screen.findByText('Search now to find out', { exact: false });

  await type('l');
  await type('lu');
  await type(' l ');
  await pause(550);
  expect(searches()).toEqual([]);

  await type('lu');
  await waitFor(() => expect(searches()).toEqual([searchFor('lu')]));
  await type('lun');
  expect(searches()).toHaveLength(2);
  expect(await screen.findByText('Lune')).toBeTruthy();
  expect(screen.getByText('1 store')).toBeTruthy();
  await act(async () => answerLate(found(['Lush', 'Lulu'])));
  expect(screen.queryByText('Lush')).toBeNull();

  // The first press on "back" ends the search, the second leaves the screen.
  await fireEvent.press(screen.getByTestId('doriv-search-back-btn'));
  expect(field()).toHaveDisplayValue('');
  expect(screen.queryByText('Lune')).toBeNull();
  await fireEvent.press(screen.getByTestId('doriv-search-back-btn'));
  expect(screen.queryByTestId('doriv-search-screen-input')).toBeNull();
});

it('says what was not found as it was typed, and tries again what failed', async () => {
  const { answers } = serveConsumer({ 'GET /search': refusal(500, 'Too many shoppers') });
  await renderScreen('Search', { q: "$& $'" });
  await fireEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('Retry')).toBeTruthy();

  answers['GET /search'] = found([]);
  await fireEvent.press(screen.getByText('Retry'));
  expect(await screen.findByText("Uh-oh! $& $' is not on Doriv yet.")).toBeTruthy();
  expect(screen.getByText('Refer Doriv')).toBeTruthy();
});

it('opens a store that was found, and asks again for a page that failed', async () => {
  const events = recordEvents();
  const { answers, asked } = serveConsumer({ 'GET /search': found(['Lush', 'Lulu', 'Lune'], '2') });
  await renderScreen('Search', { q: 'lu' });
  await screen.findByText('3 stores');

  answers['GET /search'] = refusal(500);
  await fireEvent(screen.getByTestId('stores-list'), 'endReached');
  expect(screen.getByText('Lune')).toBeTruthy();
  answers['GET /search'] = found(['Luxe']);
  await fireEvent.scroll(screen.getByTestId('stores-list'), {
    nativeEvent: {
      contentOffset: { y: 50 },
      contentSize: { height: 700, width: 360 },
      layoutMeasurement: { height: 600, width: 360 },
    },
  });
  expect(await screen.findByText('Luxe')).toBeTruthy();

  await fireEvent.press(screen.getByText('Lune'));
  expect(asked).toContain('GET /stores/lune?saveLaterXptrigger=false');
  expect(events().find(({ category }) => category === 'search-result-item')).toMatchObject({
    action: 'click',
    label: '{"searchType":"STORE","viewType":"LIST"}',
    context: '{"parentQueryKeyword":"lu","id":"Lune","hPos":0,"vPos":2}',
  });
});
