import { renderScreen } from '@storefront/testing/renderScreen';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, DeviceEventEmitter } from 'react-native';
import { cartSyncOf } from '../data/CartSync';
import { LocalCartManager } from '../data/LocalCartManager';

const STORE = { storeId: '42', slug: 'lune', name: 'Lune', enabled: true, settings: {} };

type Sent = { cartItems: { id: string; quantity: number }[]; appliedCoupon?: string };

/** The server's answer, with a price of ten rupees and ten paise a lamp. */
const viewOf = ({ cartItems }: Sent, more = {}) => {
  const total = Math.round(cartItems.reduce((sum, { quantity }) => sum + quantity, 0) * 1010) / 100;
  return {
    cartStatus: 'VALID_CART',
    cartViewData: {
      id: 'c1',
      cartType: 'PHYSICAL',
      cartItemsCount: cartItems.length,
      cartItems: cartItems.map(({ id, quantity }) => ({
        item: { id, name: 'Moon lamp', productType: 'PHYSICAL', price: 10.1, active: true, inStock: true },
        quantity,
      })),
      couponsAvailable: true,
      bill: {
        itemTotal: total,
        discountedItemTotal: total,
        billTotal: total,
        finalBillTotal: total,
        items: [{}],
      },
      ...more,
    },
  };
};
const ONE_LAMP: Sent = { cartItems: [{ id: '7', quantity: 1 }] };

beforeEach(() => LocalCartManager.getInstance().dispatch({ type: 'BULK_CLEAR_CART_ACTION' }));

it('changes a line whose product no other screen has loaded, and shows what the server bills', async () => {
  const put = jest.fn((sent: Sent) => viewOf(sent));
  serveConsumer({
    'GET /stores/lune': STORE,
    'GET /stores/42/cart': viewOf(ONE_LAMP),
    'PUT /stores/42/cart': put,
  });
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: 'cart' });
  await screen.findByText('Moon lamp');
  await fireEvent.press(screen.getByLabelText('Add'));
  await screen.findAllByText('₹20.20');
  await fireEvent.press(screen.getByLabelText('Add'));
  await screen.findAllByText('₹30.30');
  expect(put).toHaveBeenLastCalledWith(
    expect.objectContaining({ cartItems: [expect.objectContaining({ id: '7', quantity: 3 })] }),
  );
});

it('shows what the server bills by now when the shopper returns to the app', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { answers } = serveConsumer({ 'GET /stores/lune': STORE, 'GET /stores/42/cart': viewOf(ONE_LAMP) });
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: 'cart' });
  await screen.findByText('Moon lamp');

  answers['GET /stores/42/cart'] = viewOf({ cartItems: [{ id: '7', quantity: 3 }] });
  const later = Date.now() + 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  await act(async () => {
    for (const [type, hear] of listen.mock.calls) if (type === 'change') hear('active');
  });
  clock.mockRestore();
  expect(await screen.findAllByText('₹30.30')).not.toHaveLength(0);
});

it('does not call a cart empty that was filled without a network, and shows it once there is one', async () => {
  const service = serveConsumer({
    'GET /stores/lune': STORE,
    'GET /stores/42/cart': viewOf({ cartItems: [] }),
  });
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: 'cart' });
  await screen.findByText("It's lonely in here...");
  await screen.unmount();

  const item = { itemId: '7', quantity: 1 };
  LocalCartManager.getInstance().dispatch({
    type: 'UPDATE_CART_ITEM_ACTION',
    payload: { storeId: '42', item },
  });
  service.answers['GET /stores/42/cart'] = new Error('No network');
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: 'cart' });
  await screen.findByText('Retry');

  Object.assign(service.answers, {
    'GET /stores/42/cart': viewOf({ cartItems: [] }),
    'PUT /stores/42/cart': (sent: Sent) => viewOf(sent),
  });
  // The sync that otherwise runs after a while.
  await act(() => cartSyncOf('42').settle());
  await screen.findByText('Moon lamp');
});

it('leads from an empty cart to the order that it has become, though the app never heard of it', async () => {
  const order = { id: 'o1', status: 'INITIATED', createdAt: Date.now() / 1000 };
  const { answers } = serveConsumer({
    'GET /stores/lune': STORE,
    'GET /stores/42/cart': viewOf({ cartItems: [] }),
    'GET /orders': new Error('No network'),
  });
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: 'cart' });
  await screen.findByText("It's lonely in here...");
  expect(screen.queryByText('Pay for your order')).toBeNull();
  await screen.unmount();

  answers['GET /orders'] = { orders: [order] };
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: 'cart' });
  await screen.findByText('Pay for your order');
});

it('leaves the room above an open keyboard to the note', async () => {
  serveConsumer({ 'GET /stores/lune': STORE, 'GET /stores/42/cart': viewOf(ONE_LAMP) });
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: 'cart' });
  const nextStep = await screen.findByText('View Detailed Bill');
  const keyboard = (event: string) =>
    act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { height: 280 } }));
  await keyboard('keyboardDidShow');
  expect(screen.getByLabelText('Instructions for the seller')).toBeVisible();
  expect(nextStep).not.toBeVisible();
  await keyboard('keyboardDidHide');
  expect(nextStep).toBeVisible();
});

it('frees the page of coupons when the server says nothing of the code', async () => {
  serveConsumer({
    'GET /stores/lune': STORE,
    'GET /stores/42/cart': viewOf(ONE_LAMP),
    'PUT /stores/42/cart': viewOf(ONE_LAMP),
    'GET /stores/42/cart/coupons': { bestCoupons: [{ coupon: { code: 'HALFMOON', active: true } }] },
  });
  await renderScreen('RaviRurev', { slug: 'lune', initialPath: 'cart' });
  await fireEvent.press(await screen.findByText('View all coupons'));
  await fireEvent.press(await screen.findByText('Apply coupon'));
  await screen.findByText('Apologies. This coupon is no longer valid.');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
});
