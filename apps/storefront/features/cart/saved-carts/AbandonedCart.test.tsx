import { GUEST, renderScreen } from '@storefront/testing/renderScreen';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type HostInstance, View } from 'react-native';
import { LocalCartManager } from '../data/LocalCartManager';

// Tests lay nothing out, so the menu opens in the window's corner.
jest.spyOn(View.prototype as HostInstance, 'measure').mockImplementation(tell => tell(0, 0, 0, 0, 0, 0));

const cart = (id: string, name: string) => ({
  cartId: `cart-${id}`,
  store: { id, name, slug: `shop-${id}` },
  products: [{ id: `${id}1`, name: `Mug of ${name}`, quantity: 1, price: 500 }],
});
const page = (carts: object[], nextPageCursor = '') => ({ carts, nextPageCursor });

const serve = (answers: Record<string, unknown> = {}) =>
  serveConsumer({
    'GET /carts': page([cart('1', 'Lune'), cart('2', 'Sol')]),
    'POST /carts/clear': {},
    'POST /user/feedback': {},
    ...answers,
  });

const open = () => renderScreen('DorivHome', { screen: 'Carts' });

async function clearFirst() {
  await fireEvent.press((await screen.findAllByLabelText('More'))[0] as never);
  await fireEvent.press(await screen.findByText('Clear cart'));
}

const cleared = (asked: string[]) => asked.filter(request => request.includes('/carts/clear'));

it('clears a cart that was left before its time to undo was over', async () => {
  const { asked } = serve();
  const { unmount } = await open();
  await clearFirst();
  await screen.findByLabelText('Close');
  await act(async () => unmount());
  await waitFor(() => expect(cleared(asked)).toEqual(['POST /carts/clear?storeId=1&bulk=false']));
});

it('turns a card back whose cart the server keeps', async () => {
  serve({ 'POST /carts/clear': refusal(500, 'No') });
  await open();
  await clearFirst();
  expect(await screen.findByText('Could not delete the cart')).toBeTruthy();
  expect(await screen.findByText('Mug of Lune')).toBeTruthy();
});

it('goes on with the next page when the last card has gone, also without questions to ask', async () => {
  serve({
    'GET /carts?lastPageCursor=&pageSize=10': page([cart('1', 'Lune')], 'next'),
    'GET /carts?lastPageCursor=next&pageSize=10': page([cart('3', 'Astra')]),
  });
  await open();
  await clearFirst();
  const close = await screen.findByLabelText('Close');
  await waitFor(() => expect(close).toBeEnabled());
  await fireEvent.press(close);
  expect(await screen.findByText('Mug of Astra')).toBeTruthy();
});

it('tells of what was chosen without a network before it asks for the list again', async () => {
  const held: object[] = [];
  const { answers } = serve({ 'GET /carts': new Error('No network') });
  await open();
  const retry = await screen.findByText('Retry');
  const item = { itemId: '11', quantity: 1 };
  LocalCartManager.getInstance().dispatch({
    type: 'UPDATE_CART_ITEM_ACTION',
    payload: { storeId: '1', item },
  });
  Object.assign(answers, {
    'GET /carts': () => page(held),
    'GET /stores/1/cart': { cartStatus: 'EMPTY_CART' },
    'PUT /stores/1/cart': () => {
      held.push(cart('1', 'Lune'));
      const cartItems = [{ item: { id: '11' }, quantity: 1 }];
      return { cartStatus: 'VALID_CART', cartViewData: { id: 'c', cartItems } };
    },
  });
  await fireEvent.press(retry);
  expect(await screen.findByText('Mug of Lune')).toBeTruthy();
});

it('shows a guest no cart that has gone to an account since', async () => {
  const cartItems = [{ item: { id: '21' }, quantity: 1 }];
  const view = { cartStatus: 'GUEST_CART', cartViewData: { id: 'c', cartItems } };
  serve({ 'GET /stores/2/cart': view, 'PUT /stores/2/cart': view });
  const { dispatch } = LocalCartManager.getInstance();
  dispatch({ type: 'BULK_CLEAR_CART_ACTION' });
  dispatch({
    type: 'UPDATE_CART_ITEM_ACTION',
    payload: { storeId: '2', item: { itemId: '21', quantity: 1 } },
  });
  await renderScreen('DorivHome', { screen: 'Carts' }, { shopper: GUEST });
  expect(await screen.findByText('Mug of Sol')).toBeTruthy();
  expect(screen.queryByText('Mug of Lune')).toBeNull();
});
