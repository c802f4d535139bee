import { Provider } from '@storefront/design/Provider';
import { DorivHome } from '@storefront/features/home/data/home';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import { fetchData, resetData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { receiveAnswers, serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, Suspense } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ShopLoader } from './components/ShopLoader';
import { useStoreInfo } from './data/StoreContext';
import { useStoreRefetch } from './data/useStoreRefetch';
import { StoreProvider } from './StoreProvider';

const platform = { platformOS: 'android' };
jest.mock('@platform/platformOS', () => ({
  get platformOS() {
    return platform.platformOS;
  },
}));

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const lune = { storeId: '42', slug: 'lune' };
const details = (trigger = false) => `GET /stores/lune?saveLaterXptrigger=${trigger}`;

let user: { id: string } | null;

const App = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={METRICS}>
    <AppStateContext value={{ user }}>
      <ToastContext value={[jest.fn(), jest.fn()]}>
        <Provider>{children}</Provider>
      </ToastContext>
    </AppStateContext>
  </SafeAreaProvider>
);

function StoreName() {
  const { name, slug } = useStoreInfo();
  return <Text onPress={useStoreRefetch(slug)}>{`Open: ${name}`}</Text>;
}

const Store = ({ slug = 'lune' }) => (
  <Suspense fallback={<ShopLoader slug={slug} />}>
    <StoreProvider slug={slug}>
      <StoreName />
    </StoreProvider>
  </Suspense>
);

async function open(slug = 'lune') {
  const drawn = await render(<Store slug={slug} />, { wrapper: App });
  await receiveAnswers();
  return drawn;
}

let service: ReturnType<typeof serveConsumer>;
beforeEach(async () => {
  // Ends requests that the last test left pending.
  await act(async () => resetData());
  service = serveConsumer({});
  user = null;
  platform.platformOS = 'android';
});

it('asks for catalogue and details at once, and shows meanwhile what the feed knows', async () => {
  const card = { storeId: '42', title: 'Lune', cta: { type: 'STORE_HOME', link: 'lune' } };
  service.answers = {
    'GET /home?lat=&lng=&visited=': {
      widgets: [{ id: 'new', type: 'GRID_WIDGET', data: { cards: [card] } }],
    },
    [details()]: new Promise(() => {}),
  };
  await fetchData(DorivHome(null));
  service.asked = [];

  await open();
  expect(service.asked).toEqual(['GET /stores/lune/catalog', details()]);
  expect(screen.getByText('Lune')).toBeTruthy();
});

it('asks once for a catalogue that fails, however often the waiting store is drawn', async () => {
  service.answers = { [details()]: new Promise(() => {}) };
  const { rerender } = await open();
  for (const id of ['1', '2', '3']) {
    user = { id };
    await rerender(<Store />);
  }
  expect(service.asked).toEqual(['GET /stores/lune/catalog', details()]);
});

it.each([
  { os: 'android', signedIn: false, trigger: false },
  { os: 'android', signedIn: true, trigger: false },
  { os: 'web', signedIn: false, trigger: true },
  { os: 'web', signedIn: true, trigger: false },
])('opens and refreshes a store alike: $os, signed in: $signedIn', async ({ os, signedIn, trigger }) => {
  platform.platformOS = os;
  user = signedIn ? { id: '1' } : null;
  const request = details(trigger);
  service.answers = { [request]: { ...lune, name: 'Lune' } };
  await open();

  service.answers = { [request]: { ...lune, name: 'New moon' } };
  await fireEvent.press(screen.getByText('Open: Lune'));
  await receiveAnswers();
  expect(screen.getByText('Open: New moon')).toBeTruthy();
  expect(service.asked.filter(one => one === request)).toHaveLength(2);
});

it('names the store in view to analytics, and the one below it when that closes', async () => {
  const setStoreId = jest.spyOn(Analytics, 'setStoreId');
  const session = Session.getInstance();
  service.answers = {
    [details()]: lune,
    'GET /stores/sol?saveLaterXptrigger=false': { storeId: '7', slug: 'sol' },
  };
  const below = await open();
  const above = await open('sol');
  expect([setStoreId.mock.lastCall?.[0], session.storeId]).toEqual(['7', '7']);

  await above.unmount();
  expect([setStoreId.mock.lastCall?.[0], session.storeId]).toEqual(['42', '42']);
  await below.unmount();
  expect(setStoreId.mock.lastCall?.[0]).toBe('-');
});
