import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

// No route opens the alternate front directly: the About tab's screen draws it under the Shop tab's route.
jest.mock('@storefront/features/store/ShopScreen', () => ({
  get ShopScreen() {
    return jest.requireActual('../AboutScreen').AboutScreen;
  },
}));

it('welcomes a shopper to the first store, and to no other', async () => {
  const store = { storeId: '42', name: 'Lune', enabled: true, settings: {}, highlights: [] };
  serveConsumer({
    'GET /stores/lune': { ...store, slug: 'lune' },
    'GET /stores/lune/catalog': {},
    'GET /stores/nova': { ...store, slug: 'nova', storeId: '43', name: 'Nova' },
    'GET /stores/nova/catalog': {},
  });
  const { unmount } = await renderScreen('RaviRurev', { slug: 'lune' });
  await fireEvent.press(await screen.findByText("Let's go!"));
  await waitFor(() => expect(screen.queryByText("Let's go!")).toBeNull());
  expect(screen.getByRole('header', { name: 'Lune' })).toBeTruthy();

  await unmount();
  await renderScreen('RaviRurev', { slug: 'nova' });
  await screen.findByRole('header', { name: 'Nova' });
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(screen.queryByText("Let's go!")).toBeNull();
});
