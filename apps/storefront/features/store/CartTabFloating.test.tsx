import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen } from '@testing-library/react-native';

const { dispatch, cartOf } = LocalCartManager.getInstance();
const events = recordEvents();

it('counts what is in the store’s cart, tells of it once, and leads there', async () => {
  const items = [
    { id: 'mug', quantity: 1 },
    { id: 'vase', quantity: 3 },
  ];
  const update = (cart: object) =>
    dispatch({ type: 'UPDATE_CART_ACTION', payload: { storeId: '42', cart: { ...cartOf('42'), ...cart } } });
  update({ items });
  serveConsumer({
    'GET /stores/lune': { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} },
    'GET /stores/lune/catalog': {},
    'GET /stores/42/cart': new Error('Offline'),
  });
  await renderScreen('RaviRurev', { slug: 'lune' });
  const bar = await screen.findByText('Your cart (4)');
  // The server's answer holds the same, in new lists.
  await act(async () => update({ items: items.map(item => ({ ...item })) }));
  await fireEvent.press(bar);
  expect(await screen.findByText('Your cart')).toBeTruthy();

  const context = JSON.stringify({ items: ['mug', 'vase'] });
  expect(events().filter(({ category }) => category === 'cart-footer')).toMatchObject([
    { action: 'impression', context },
    { action: 'click', context },
  ]);
});
