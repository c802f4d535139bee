import { Provider } from '@storefront/design/Provider';
import { DorivContext } from '@storefront/navigation/DorivContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import { resetData, writeData } from '@storefront/shell/dataCache/dataCache';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CatalogView } from '../../data/CatalogView';
import { StoreContext } from '../../data/StoreContext';
import type { StoreRecord } from '../../data/StoreDetail';
import { Header, type HeaderHandle } from './Header';

const mockNavigation = { navigate: jest.fn(), canGoBack: () => true, goBack: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
}));
const clicked = jest.spyOn(Analytics, 'clickEvent').mockImplementation();
jest.spyOn(Analytics, 'impressionEvent').mockImplementation();

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const root = { isFocused: () => true, canGoBack: () => true, dispatch: jest.fn() };
const store = { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} } as StoreRecord;

const section = (id: string) => ({ id, storeId: '42', name: id, products: ['1'] });

async function draw({ sections = ['Cups', 'Bowls'], signedIn = true, enabled = true } = {}) {
  writeData(CatalogView({ storeSlug: 'lune' }), {
    products: [],
    badges: [],
    categories: sections.map(section),
  });
  const header = createRef<HeaderHandle>();
  await render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <AppStateContext value={{ user: signedIn ? { id: '7' } : null }}>
        <Provider>
          <ToastProvider>
            <DorivContext value={{ navigation: root } as never}>
              <StoreContext value={{ store: { ...store, enabled } }}>
                <Header
                  ref={header}
                  navigation={mockNavigation as never}
                  deliveryInfoOffset={0}
                  onCategoryPress={() => {}}
                  isTooltipVisible={false}
                  isCatalogView
                />
              </StoreContext>
            </DorivContext>
          </ToastProvider>
        </Provider>
      </AppStateContext>
    </SafeAreaProvider>,
  );
  return (y: number) => act(async () => header.current?.onScroll({ nativeEvent: { contentOffset: { y } } }));
}

beforeEach(() => {
  resetData();
  jest.clearAllMocks();
});

it('offers the sections once the page has scrolled far, and only where several show', async () => {
  const scrollTo = await draw();
  await scrollTo(300);
  expect(screen.queryByText('Categories')).toBeNull();
  await scrollTo(301);
  expect(screen.getByText('Categories')).toBeTruthy();

  for (const other of [{ sections: ['Cups'] }, { enabled: false }]) {
    await screen.unmount();
    const scrollOther = await draw(other);
    await scrollOther(301);
    expect(screen.queryByText('Categories')).toBeNull();
  }
});

it.each([
  { shopper: 'a shopper', signedIn: true, account: ['Home', { screen: 'MyAccount' }] },
  { shopper: 'a guest', signedIn: false, account: ['Auth', { screen: 'Login' }] },
])('leads $shopper back and to the account', async ({ signedIn, account }) => {
  await draw({ signedIn });
  await fireEvent.press(screen.getByLabelText('Back'));
  expect(clicked).toHaveBeenCalledWith({ category: 'back-btn' });
  expect(root.dispatch).toHaveBeenCalledTimes(1);

  await fireEvent.press(screen.getByLabelText('Account'));
  expect(mockNavigation.navigate).toHaveBeenCalledWith(...account);
});
