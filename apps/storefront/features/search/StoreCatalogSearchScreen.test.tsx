import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { isFilteredItem } from './logic/isFilteredItem';

const product = (id: string, name: string, more = {}) => ({
  id,
  storeId: '42',
  name,
  price: 10,
  inStock: true,
  ...more,
});
const RECOMMENDED = { badges: ['Recommended'] };

it.each([
  { name: 'a part of the name, in any case', text: ' cake', finds: true },
  { name: 'a part of the description', text: 'EGG', finds: true },
  { name: 'what neither holds', text: 'bread', finds: false },
  { name: 'nothing', text: '  ', finds: false },
])('$name: $finds', ({ text, finds }) => {
  expect(isFilteredItem({ name: 'CHOCOLATE CAKE', description: '<p>No eggs</p>' }, text)).toBe(finds);
  expect(isFilteredItem({}, text)).toBe(false);
});

const LUNE = { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} };

it('never says that a product is missing before the catalogue is there', async () => {
  const { answers } = serveConsumer({
    'GET /stores/lune': LUNE,
    'GET /stores/lune/catalog': refusal(500),
  });
  await renderScreen('RaviRurev', { slug: 'lune' });
  await fireEvent.press(await screen.findByTestId('search-cta'));
  await fireEvent.changeText(await screen.findByPlaceholderText('Search Lune'), 'cup');
  const retry = await screen.findByText('Retry');
  expect(screen.queryByText(/No match/)).toBeNull();
  answers['GET /stores/lune/catalog'] = { products: [product('1', 'Cup A')], categories: [], badges: [] };
  await fireEvent.press(retry);
  expect(await screen.findByText('Cup A')).toBeTruthy();
});

it('finds products of the store, recommended ones first, and puts one into the cart', async () => {
  serveConsumer({
    'GET /stores/lune': LUNE,
    'GET /stores/lune/catalog': {
      products: [
        product('1', 'Cup A'),
        product('2', 'Cup B', RECOMMENDED),
        product('3', 'Bowl'),
        product('4', 'Cup C'),
        product('5', 'Cup D', RECOMMENDED),
      ],
      categories: [],
      badges: [{ id: 'Recommended', name: 'Loved', active: true, products: ['2', '5'] }],
    },
  });
  await renderScreen('RaviRurev', { slug: 'lune' });
  await fireEvent.press(await screen.findByTestId('search-cta'));
  const field = await screen.findByPlaceholderText('Search Lune');

  await fireEvent.changeText(field, 'cup ');
  await waitFor(() => expect(screen.getAllByText('Loved')).toHaveLength(2));
  const names = screen.getAllByText(/^(Cup|Bowl)/).map(({ children }) => children.join(''));
  expect(names).toEqual(['Cup B', 'Cup D', 'Cup A', 'Cup C']);
  await fireEvent.press(screen.getAllByText('Add to cart')[2] as never);
  expect(LocalCartManager.getInstance().cartOf('42').items).toMatchObject([{ id: '1', quantity: 1 }]);

  await fireEvent.changeText(field, 'vase');
  expect(await screen.findByText('vase')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Clear Search'));
  expect(field).toHaveDisplayValue('');
  expect(screen.queryByText('vase')).toBeNull();
});
