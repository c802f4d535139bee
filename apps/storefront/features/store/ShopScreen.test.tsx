import { Analytics } from '@storefront/shell/analytics/Analytics';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { CatalogView } from './data/CatalogView';

const clicked = jest.spyOn(Analytics, 'clickEvent').mockImplementation();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();

const lune = { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} };
const product = (id: string, more = {}) => ({
  id,
  storeId: '42',
  name: `Cup ${id}`,
  price: 10,
  inStock: true,
  ...more,
});
const category = (id: string, name: string, products: string[], more = {}) => ({
  id,
  name,
  storeId: '42',
  products,
  ...more,
});
const catalogue = {
  products: [product('1'), product('2', { inStock: false }), product('3')],
  categories: [category('c1', 'cups', ['2', 'gone', '1', '3']), category('c2', 'bowls', ['1'])],
  badges: [],
};

const serve = (answers: Record<string, unknown>) =>
  serveConsumer({
    'GET /stores/lune': lune,
    'GET /stores/lune/catalog': catalogue,
    'GET /stores/42/follow-status': false,
    'GET /stores/42/social-links': {},
    'GET /stores/42/social/instagram': {},
    ...answers,
  });
const open = (answers: Record<string, unknown> = {}) => {
  serve(answers);
  return renderScreen('RaviRurev', { slug: 'lune' });
};
const cards = () => screen.queryAllByText(/^Cup/).map(({ children }) => children.join(''));

it('opens and closes a section, with what is in stock first', async () => {
  await open();
  const bowls = await screen.findByText('bowls');
  expect(screen.getByText('4 items')).toBeTruthy();
  expect(cards()).toEqual(['Cup 1', 'Cup 3', 'Cup 2']);

  await fireEvent.press(bowls);
  expect(cards()).toHaveLength(4);
  await fireEvent.press(bowls);
  expect(cards()).toHaveLength(3);
  const told = clicked.mock.calls.map(([{ context }]) => context);
  expect(told.slice(-2)).toEqual([
    'categoryTitle: bowls, isExpanded: false',
    'categoryTitle: bowls, isExpanded: true',
  ]);
});

it('names no section where the seller made none', async () => {
  const categories = [category('all', 'all', ['1'], { systemCategory: true })];
  await open({ 'GET /stores/lune/catalog': { ...catalogue, categories } });
  expect(await screen.findByText('Cup 1')).toBeTruthy();
  expect(screen.queryByText('all')).toBeNull();
});

const links = ['Shop talk', 'Instagram', 'Instagram', 'Blog'].map((title, at) => ({
  title,
  url: `lune.example/${at}?from=https://lune.example`,
  priority: 4 - at,
}));

it('folds a long list of links, and opens one without a scheme in the browser', async () => {
  let answerLinks = (_: unknown) => {};
  await open({
    'GET /stores/42/social-links': new Promise(resolve => {
      answerLinks = resolve;
    }),
  });
  await screen.findByText('Cup 1');
  answerLinks({ socialLinks: links });

  await fireEvent.press(await screen.findByText('See more'));
  const titles = links.map((_, at) => within(screen.getByTestId(`my-link-${at}`)).getByText(/^[A-Z]/));
  expect(titles.map(({ children }) => children[0])).toEqual(['Blog', 'Instagram', 'Instagram', 'Shop talk']);
  await fireEvent.press(screen.getByText('Blog'));
  expect(openURL).toHaveBeenCalledWith('http://lune.example/3?from=https://lune.example');
  expect(screen.getByText('See less')).toBeTruthy();
});

it('stays open when its links and its photos cannot be had', async () => {
  await open({
    'GET /stores/42/social-links': refusal(500),
    'GET /stores/42/social/instagram': new Error('Offline'),
  });
  expect(await screen.findByText('Cup 1')).toBeTruthy();
  expect(screen.getByText('ABOUT US')).toBeTruthy();
});

it('brings its links back with its catalogue', async () => {
  const refused = refusal(500);
  await open({ 'GET /stores/lune/catalog': refused, 'GET /stores/42/social-links': refused });
  const retry = await screen.findByText(/retry/i);
  serve({ 'GET /stores/42/social-links': { socialLinks: links } });
  await fireEvent.press(retry);
  expect(await screen.findByText('Blog')).toBeTruthy();
  expect(await screen.findByText('Cup 1')).toBeTruthy();
});

it('shows its catalogue once another page has got it', async () => {
  await open({ 'GET /stores/lune/catalog': refusal(500) });
  await screen.findByText(/retry/i);
  serve({});
  await act(() => fetchNow(CatalogView({ storeSlug: 'lune' })));
  expect(screen.getByText('Cup 1')).toBeTruthy();
  expect(screen.queryByText(/retry/i)).toBeNull();
});

const photos = Array.from({ length: 6 }, (_, at) => ({
  id: `${at}`,
  media_type: 'IMAGE',
  media_url: `https://pictures.example/${at}.jpg`,
}));
const instagram = { user: { userName: 'lune', followersCount: 1500 }, media: { data: photos } };

it('leads from one of many photos to all of them', async () => {
  await open({ 'GET /stores/42/social/instagram': instagram });
  expect(await screen.findByText('1.5K followers')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Photo 2'));
  expect(await screen.findByText('Photos (6)')).toBeTruthy();
});

it('leads nowhere from the photos of a closed store, whose other pages have none', async () => {
  await open({
    'GET /stores/lune': { ...lune, enabled: false },
    'GET /stores/42/social/instagram': instagram,
  });
  await fireEvent.press(await screen.findByLabelText('Photo 2'));
  expect(screen.queryByText('More photos')).toBeNull();
  expect(screen.queryByText('Overview')).toBeNull();
});
