import { fetchData, readData, resetData } from '@storefront/shell/dataCache/dataCache';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { CatalogView } from './CatalogView';
import { ProductView } from './ProductView';
import { fetchStoreInfo, StoreDetail } from './StoreDetail';
import { followStatus, followStore } from './StoreFollowStatus';

let service: ReturnType<typeof serveConsumer>;
beforeEach(() => {
  resetData();
  service = serveConsumer({});
});

const failures = [
  { name: 'no data', answer: undefined, message: 'Could not follow store', errorCode: 0 },
  {
    name: 'a refusal in words',
    answer: refusal(410, 'Gone'),
    message: 'Gone',
    errorCode: 410,
  },
  {
    name: 'a refusal without',
    answer: refusal(500),
    message: 'Could not follow store',
    errorCode: 500,
  },
];
it.each(failures)('fails on $name', async ({ answer, message, errorCode }) => {
  service.answers = { 'POST /stores/42/follow': answer };
  await expect(followStore({ storeId: '42' })).rejects.toMatchObject({ message, errorCode });
});

it('takes false for an answer, but not the word', async () => {
  service.answers = { 'GET /stores/42/follow-status': false };
  expect(await followStatus({ storeId: '42' })).toEqual({ follow: false });
  service.answers = { 'GET /stores/42/follow-status': 'false' };
  await expect(followStatus({ storeId: '42' })).rejects.toThrow("Could not fetch store's follow status");
});

it('takes no half answer for a store that has closed', async () => {
  service.answers = { 'GET /stores/lune': { name: 'Lune' } };
  await expect(fetchData(StoreDetail({ slug: 'lune' }))).rejects.toThrow('Could not fetch store info');
});

it('loses broken stories and coupons, not those beside them', async () => {
  const story = { id: 's1', createdAt: 0, media: { type: 'IMAGE', mediaId: 'm1' } };
  const highlights = [
    { id: 'h1', title: 'Empty', stories: null },
    { id: 'h2', title: 'New', stories: [{ id: 's0', media: null }, story] },
  ];
  const coupons = [{ code: null }, { code: 'MOON' }];
  service.answers = { 'GET /stores/lune': { storeId: '42', highlights, coupons } };
  expect(await fetchStoreInfo({ slug: 'lune' })).toMatchObject({
    highlights: [{ stories: [] }, { stories: [story] }],
    coupons: [{ code: 'MOON' }],
  });
});

it('keeps one record of a store, whatever the query that brought it', async () => {
  service.answers = {
    'GET /stores/lune': { storeId: '42', slug: 'lune', name: 'Lune' },
    'GET /stores/lune?saveLaterXptrigger=false': { storeId: '42', slug: 'lune', name: 'New moon' },
  };
  await fetchData(StoreDetail({ slug: 'lune' }));
  await fetchData(StoreDetail({ slug: 'lune', params: { saveLaterXptrigger: 'false' } }));
  expect(readData(StoreDetail({ slug: 'lune' }))).toMatchObject({
    name: 'New moon',
    enabled: false,
    highlights: [],
  });
});

it("doesn't mix up the categories of two stores", async () => {
  const catalog = (id: string, storeId: string, name: string) => ({ categories: [{ id, storeId, name }] });
  service.answers = {
    'GET /stores/lune/catalog': catalog('7', '42', 'Lamps'),
    'GET /stores/sol/catalog': catalog('74', '2', 'Sundials'),
  };
  await fetchData(CatalogView({ storeSlug: 'lune' }));
  await fetchData(CatalogView({ storeSlug: 'sol' }));
  expect(readData(CatalogView({ storeSlug: 'lune' }))).toMatchObject({
    products: [],
    categories: [{ name: 'Lamps', products: [] }],
    badges: [],
  });
});

it('shows the price of a product page in the catalogue, too', async () => {
  service.answers = {
    'GET /stores/lune/catalog': { products: [{ id: '1', price: 100 }, null, { name: 'broken' }] },
    'GET /stores/lune/catalog/products/1': { product: { id: '1', price: 80 } },
  };
  await fetchData(CatalogView({ storeSlug: 'lune' }));
  await fetchData(ProductView({ storeSlug: 'lune', productId: '1' }));
  const { products } = readData(CatalogView({ storeSlug: 'lune' })) ?? {};
  expect(products?.map(({ price }) => price)).toEqual([80]);
});

it('asks for a strange slug as one piece of the path', async () => {
  await expect(fetchData(StoreDetail({ slug: '../orders?x=1' }))).rejects.toThrow('Unknown');
  expect(service.asked).toEqual(['GET /stores/..%2Forders%3Fx%3D1']);
});
