import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { productEnquiryDialog } from '@storefront/features/chat/data/productEnquiryDialog';
import { waitingMessages } from '@storefront/features/chat/data/waitingMessages';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { writeData } from '@storefront/shell/dataCache/dataCache';
import { beginSession } from '@storefront/shell/shopperSession';
import { renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CatalogView } from '../store/data/CatalogView';

const lune = { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} };
const cup = { id: '1', storeId: '42', name: 'Cup', price: 100, inStock: true, badges: [] };
const bowl = { ...cup, id: '2', name: 'Bowl', price: 250 };

const variant = (size: string, colour: string, price: number, more = {}) => ({
  id: `${size}-${colour}`,
  optionValueMap: { size, colour },
  available: true,
  price,
  ...more,
});
const shirt = {
  ...cup,
  name: 'Shirt',
  variantDetails: {
    options: [
      { name: 'size', displayName: 'Size', values: ['S', 'M'] },
      { name: 'colour', displayName: 'Colour', values: ['Red', 'Blue'] },
    ],
    variants: [
      variant('S', 'Red', 500, { defaultVariant: true }),
      variant('S', 'Blue', 550, { available: false }),
      variant('M', 'Red', 600, { discountedPrice: 540, discountPercent: 10 }),
    ],
  },
};

function open(product: object, answers: Record<string, unknown> = {}) {
  const service = serveConsumer({
    'GET /stores/lune': lune,
    'GET /stores/lune/catalog': { products: [product, bowl] },
    'GET /stores/lune/catalog/products/1': { product, recommendedProductIds: ['2', 'gone'] },
    'GET /stores/lune/catalog/products/2': { product: bowl },
    ...answers,
  });
  return { service, drawn: renderScreen('Product', { id: '1', slug: 'lune' }) };
}
const linesInCart = () =>
  LocalCartManager.getInstance()
    .cartOf('42')
    .items.map(({ id, variantId, quantity }) => [id, variantId, quantity]);

beforeEach(() => LocalCartManager.getInstance().dispatch({ type: 'BULK_CLEAR_CART_ACTION' }));

it('sells what is chosen, at its own price, and nothing that does not exist', async () => {
  await open(shirt).drawn;
  expect(await screen.findByText('₹ 500')).toBeTruthy();

  await fireEvent.press(screen.getByText('M'));
  expect(screen.getByText('₹ 540')).toBeTruthy();
  expect(screen.getByText('(10% Off)')).toBeTruthy();
  await fireEvent.press(screen.getByText('Add to cart'));
  expect(linesInCart()).toEqual([['1', 'M-Red', 1]]);

  await fireEvent.press(screen.getByText('Blue'));
  expect(screen.queryByText(/^₹ /)).toBeNull();
  await fireEvent.press(screen.getByText('Unavailable'));

  await fireEvent.press(screen.getByText('S'));
  expect(screen.getByText('₹ 550')).toBeTruthy();
  await fireEvent.press(screen.getByText('Unavailable'));
  expect(linesInCart()).toEqual([['1', 'M-Red', 1]]);
});

it.each(['PHYSICAL', 'DIGITAL'])('takes a double press for one, to add and to remove: %s', async type => {
  await open({ ...cup, productType: type }).drawn;
  await screen.findByText('Add to cart');
  const add = () => fireEvent.press(screen.getByText('Add to cart'));
  const remove = () => fireEvent.press(screen.getByRole('button', { name: 'Remove' }));
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
  await add();
  await remove();
  expect(linesInCart()).toEqual([['1', undefined, 1]]);

  clock.mockReturnValue(now + 1000);
  await remove();
  await add();
  clock.mockRestore();
  expect(linesInCart()).toEqual([]);
});

it('waits for a choice of each option where the seller prefers no variant', async () => {
  const { options, variants } = shirt.variantDetails;
  const [small, , medium] = variants;
  const broken = { id: 'broken', optionValueMap: null };
  const sold = [broken, { ...small, defaultVariant: false }, medium];
  await open({ ...shirt, variantDetails: { options, variants: sold } }).drawn;
  expect(await screen.findByText('₹ 100')).toBeTruthy();

  await fireEvent.press(screen.getByText('Red'));
  expect(screen.getByText('₹ 100')).toBeTruthy();
  expect(screen.queryByText('Unavailable')).toBeNull();
  await fireEvent.press(screen.getByText('S'));
  expect(screen.getByText('₹ 500')).toBeTruthy();
});

it('asks for a variant where none is chosen', async () => {
  const { options, variants } = shirt.variantDetails;
  const sold = variants.map(one => ({ ...one, defaultVariant: false }));
  await open({ ...shirt, variantDetails: { options, variants: sold } }).drawn;
  await fireEvent.press(await screen.findByText('Add to cart'));
  expect(linesInCart()).toEqual([]);

  // The last match is the one in the sheet, which lies over the page.
  const last = (text: string) => screen.getAllByText(text).at(-1) as never;
  await fireEvent.press(last('M'));
  await fireEvent.press(last('Red'));
  expect(screen.getByText('₹540')).toBeTruthy();
  await fireEvent.press(last('Add to cart'));
  expect(linesInCart()).toEqual([['1', 'M-Red', 1]]);
  expect(screen.queryByText('₹540')).toBeNull();
  // The page now shows the variant in the cart.
  expect(screen.getByText('₹ 540')).toBeTruthy();
});

it('leaves the other variants in the cart when one is taken out', async () => {
  const { options, variants } = shirt.variantDetails;
  const sold = variants.map(one => ({ ...one, defaultVariant: false, available: true }));
  for (const { id: variantId } of sold) {
    LocalCartManager.getInstance().dispatch({
      type: 'UPDATE_CART_ITEM_ACTION',
      payload: { storeId: '42', item: { itemId: '1', variantId, increment: true } },
    });
  }
  await open({ ...shirt, variantDetails: { options, variants: sold } }).drawn;
  await fireEvent.press(await screen.findByLabelText('Remove'));
  expect(screen.getByText('Add to cart')).toBeTruthy();
  expect(screen.getByText('₹ 500')).toBeTruthy();
  expect(linesInCart()).toEqual([
    ['1', 'S-Blue', 1],
    ['1', 'M-Red', 1],
  ]);
});

it.each([
  { name: 'from the header', price: 100, button: 0 },
  { name: 'below the price', price: 100, button: 1 },
  { name: 'about a price on request', price: undefined, button: 1 },
])('asks the seller about the chosen variant: $name', async ({ price, button }) => {
  waitingMessages.length = 0;
  await open({ ...shirt, price, productType: 'PHYSICAL' }).drawn;
  await fireEvent.press(await screen.findByText('M'));
  await fireEvent.press(screen.getAllByRole('button', { name: 'Chat' })[button] as never);
  await fireEvent.changeText(await screen.findByLabelText('What is your enquiry?'), 'Does it shrink?');
  await fireEvent.press(screen.getByText('Submit query'));
  await waitFor(() => expect(waitingMessages).toHaveLength(1));
  expect(waitingMessages[0]).toMatchObject({
    message: { payload: { variantId: 'M-Red', variantLabel: 'M • Red', productPrice: 600 } },
  });
});

it('names the chosen variant of a product without a type, too', async () => {
  await open({ ...shirt, price: undefined }).drawn;
  await fireEvent.press(await screen.findByText('M'));
  await fireEvent.press(screen.getAllByRole('button', { name: 'Chat' })[1] as never);
  expect(await screen.findByText('M • Red')).toBeTruthy();
  await act(async () => productEnquiryDialog.close());
});

it('calls nothing free in the sheet that has to be enquired about', async () => {
  const { options } = shirt.variantDetails;
  const variants = [variant('S', 'Red', 0)];
  await open({ ...shirt, variantDetails: { options, variants } }).drawn;
  await fireEvent.press(await screen.findByText('Add to cart'));
  const last = (text: string) => screen.getAllByText(text).at(-1) as never;
  await fireEvent.press(last('S'));
  await fireEvent.press(last('Red'));
  expect(screen.getByText('*Price on request')).toBeTruthy();
  expect(screen.getByText('Enquire')).toBeTruthy();
});

const prices = [
  { name: 'on request', product: { price: undefined }, shows: ['*Price on request', 'Enquire'] },
  { name: 'a service for free', product: { price: 0, productType: 'DIGITAL' }, shows: ['Add to cart'] },
  { name: 'sold out', product: { inStock: false }, shows: ['₹ 100', 'Unavailable'] },
  { name: 'an appointment', product: { productType: 'APPOINTMENT' }, shows: ['₹ 100', 'Book now'] },
];

it.each(prices)('says what can be done: $name', async ({ product, shows }) => {
  await open({ ...cup, ...product }).drawn;
  for (const text of shows) expect(await screen.findByText(text)).toBeTruthy();
});

it('leads on to what is recommended, and back', async () => {
  await open(cup).drawn;
  await fireEvent.press(await screen.findByText('Bowl'));
  expect(await screen.findByText('₹ 250')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Back'));
  expect(await screen.findByText('₹ 100')).toBeTruthy();
});

it('shows a product of the catalogue at once, and keeps it when there is no more to be had', async () => {
  await open(cup, { 'GET /stores/lune/catalog/products/1': new Error('Offline') }).drawn;
  await act(async () =>
    writeData(CatalogView({ storeSlug: 'lune' }), { products: [cup as never], categories: [], badges: [] }),
  );
  expect(await screen.findByText('₹ 100')).toBeTruthy();
  expect(screen.queryByText('Other Recommended Products')).toBeNull();
});

it('leaves out what is recommended while the catalogue is missing', async () => {
  await open(cup, { 'GET /stores/lune/catalog': new Error('Offline') }).drawn;
  expect(await screen.findByText('₹ 100')).toBeTruthy();
  expect(screen.queryByText('Other Recommended Products')).toBeNull();

  await act(async () =>
    writeData(CatalogView({ storeSlug: 'lune' }), { products: [bowl as never], categories: [], badges: [] }),
  );
  expect(await screen.findByText('Other Recommended Products')).toBeTruthy();
});

it('leads home from a product that is gone, even if the catalogue still has it', async () => {
  await open(cup, {
    'GET /stores/lune/catalog/products/1': refusal(404, 'This product is no longer available'),
  }).drawn;
  expect(await screen.findByText('Go home')).toBeTruthy();
});

it('stays when a guest logs in', async () => {
  await open(cup).drawn;
  await screen.findByText('Cup');
  await act(async () => beginSession({ id: 42, token: 'token' }));
  expect(await screen.findByText('Cup')).toBeTruthy();
});

it('says that the store has closed, and asks for no product', async () => {
  const { service, drawn } = open(cup, { 'GET /stores/lune': { ...lune, enabled: false } });
  await drawn;
  expect(await screen.findByText('Whoops! This product is not available anymore')).toBeTruthy();
  expect(service.asked.filter(request => request.includes('products'))).toEqual([]);
});

it('reports what a shopper folds and copies', async () => {
  const coupons = [{ code: 'MOON', type: 'DISCOUNT_TYPE_PERCENT', discountPercent: 10 }];
  const product = { ...cup, description: 'Holds tea.', keyDetails: [{ key: 'Holds', value: '320 ml' }] };
  const events = recordEvents();
  await open(product, { 'GET /stores/lune': { ...lune, coupons } }).drawn;
  await fireEvent.press(await screen.findByText('Copy coupon code'));
  for (const title of ['Coupons & discounts', 'Key highlights', 'Product Description']) {
    await fireEvent.press(screen.getByText(title));
  }
  expect(screen.queryByText('320 ml')).toBeNull();

  const label = 'itemId: 1, storeId: 42';
  const context = '{"storeId":"42","productId":"1"}';
  expect(events().filter(({ action }) => action === 'click')).toMatchObject([
    { category: 'coupon-copy-btn', label, context: 'couponCode: MOON' },
    { category: 'coupon-dropdown-btn', label },
    { category: 'product-details', context },
    { category: 'product-description', context },
  ]);
});
