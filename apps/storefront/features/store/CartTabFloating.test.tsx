import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen } from '@testing-library/react-native';

jest.mock('@storefront/features/cart/data/useLocalCart', () => ({ useLocalCart: jest.fn() }));
const events = recordEvents();

it('counts what is in the store’s cart, and leads there', async () => {
  const items = [
    { id: 'mug', quantity: 1 },
    { id: 'vase', quantity: 3 },
  ];
  jest.mocked(useLocalCart).mockReturnValue({ items });
  serveConsumer({
    'GET /stores/lune': { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} },
    'GET /stores/lune/catalog': {},
  });
  await renderScreen('RaviRurev', { slug: 'lune' });
  await fireEvent.press(await screen.findByText('Your cart (4)'));
  expect(await screen.findByText('Your cart')).toBeTruthy();
  expect(events()).toContainEqual(
    expect.objectContaining({
      action: 'click',
      category: 'cart-footer',
      context: JSON.stringify({ items: ['mug', 'vase'] }),
    }),
  );
});
