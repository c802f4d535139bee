import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

jest.mock('@storefront/ui-kit/hooks/useIsDesktop', () => ({
  useIsDesktop: () => true,
  useIsDesktopWeb: () => true,
  useIsMobileWeb: () => false,
}));

const line = (id: string) => ({ quantity: 1, item: { id, name: `Mug ${id}` } });
const ORDER = {
  id: '7',
  status: 'DELIVERED',
  items: [line('a'), line('b')],
  storeDetails: { id: '42', slug: 'lune', name: 'Lune' },
  returnDetails: { settings: { allowed: true, deadline: 1 } },
};

it('rates an order, and begins to give it back, without leaving its page', async () => {
  const rate = jest.fn(() => ({ ok: true }));
  serveConsumer({
    'GET /stores/lune': { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} },
    'GET /stores/lune/catalog': {},
    'GET /orders/7/details': ORDER,
    'PATCH /orders/7/rating': rate,
  });
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: '/order/7' });
  const press = async (label: string) => fireEvent.press(await screen.findByLabelText(label));

  await press('2 of 5 stars');
  expect(await screen.findByText('Oh no! Tell us what went wrong')).toBeTruthy();
  await press('Close');
  expect(screen.queryByText('Submit Review')).toBeNull();
  await press('4 of 5 stars');
  await fireEvent.press(await screen.findByText('Submit Review'));
  await waitFor(() => expect(screen.queryByText('Submit Review')).toBeNull());
  expect(rate).toHaveBeenCalledWith({ value: 4, description: '', imageIds: [] });

  await fireEvent.press(screen.getByText('Return or Exchange'));
  await fireEvent.press(await screen.findByLabelText('Mug b'));
  await fireEvent.press(screen.getByText('Continue'));
  expect(await screen.findByText('Reason for return*')).toBeTruthy();
  expect(screen.getByText('Mug b')).toBeTruthy();
});
