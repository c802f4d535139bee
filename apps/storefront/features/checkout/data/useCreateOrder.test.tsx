import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { StoreContext } from '@storefront/features/store/data/StoreContext';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { endSession } from '@storefront/shell/shopperSession';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { CART_CHANGED } from './createOrderOnce';
import { useCreateOrder } from './useCreateOrder';

const { cartOf, dispatch } = LocalCartManager.getInstance();
const fill = () =>
  dispatch({
    type: 'UPDATE_CART_ACTION',
    payload: { storeId: '7', cart: { items: [{ id: 'mug', quantity: 1 }] }, isSyncedWithServer: true },
  });

const CREATE = 'POST /orders/stores/7';
const CART: CartViewData = {
  id: 'c',
  cartItems: [{ item: { id: 'mug', name: 'Mug' }, quantity: 1 }],
  addresses: [],
  bill: { billTotal: 420 },
};
const CREATED = {
  checkoutStatus: 'ORDER_CREATED',
  orderDetails: { id: 'o1', status: 'INITIATED', items: CART.cartItems, bill: CART.bill },
};

/** `held`: the server's cart. */
const serve = (created: unknown, held: CartViewData | undefined = CART) =>
  serveConsumer({ [CREATE]: created, 'GET /stores/7/cart': { cartViewData: held } });
const creations = (asked: string[]) => asked.filter(request => request === CREATE).length;

const Around = ({ children }: { children: ReactNode }) => (
  <ToastContext value={[() => {}, () => {}]}>
    <StoreContext value={{ store: { storeId: '7' } as StoreRecord }}>{children}</StoreContext>
  </ToastContext>
);

it('leaves the cart of the next shopper alone when the answer comes late', async () => {
  const { promise, resolve } = Promise.withResolvers();
  const { asked } = serve(promise);
  fill();
  const { result } = await renderHook(useCreateOrder, { wrapper: Around });
  const ordering = result.current(CART);
  await waitFor(() => expect(creations(asked)).toBe(1));
  endSession();
  fill();
  resolve(CREATED);
  expect(await ordering).toBeUndefined();
  expect(cartOf('7').items).toHaveLength(1);
});

it('pays no order from a page that was opened before it was made, as it may go to somebody else', async () => {
  const { promise, resolve } = Promise.withResolvers();
  const { answers, asked } = serve(promise);
  fill();
  const { result } = await renderHook(useCreateOrder, { wrapper: Around });
  const orders = [result.current(CART), result.current(CART)];
  await waitFor(() => expect(creations(asked)).toBe(1));
  answers['GET /stores/7/cart'] = { cartStatus: 'EMPTY_CART' };
  resolve(CREATED);
  expect(await Promise.all(orders)).toMatchObject([{ orderDetails: { id: 'o1' } }, CART_CHANGED]);
  expect(creations(asked)).toBe(1);
});

it.each([
  { name: 'is cheaper', held: { ...CART, bill: { billTotal: 240 } } },
  { name: 'goes to another address', held: { ...CART, serviceableAddressId: '2' } },
  { name: 'has been emptied', held: { ...CART, cartItems: [] } },
])('orders nothing when the server’s cart $name', async ({ held }) => {
  const { asked } = serve(CREATED, held);
  fill();
  const { result } = await renderHook(useCreateOrder, { wrapper: Around });
  expect(await result.current(CART)).toBe(CART_CHANGED);
  expect(creations(asked)).toBe(0);
});
