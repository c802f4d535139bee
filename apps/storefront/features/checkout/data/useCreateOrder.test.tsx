import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { StoreContext } from '@storefront/features/store/data/StoreContext';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { endSession } from '@storefront/shell/shopperSession';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useCreateOrder } from './useCreateOrder';

const { cartOf, dispatch } = LocalCartManager.getInstance();
const put = (itemId: string) =>
  dispatch({ type: 'UPDATE_CART_ITEM_ACTION', payload: { storeId: '7', item: { itemId, increment: true } } });

const Around = ({ children }: { children: ReactNode }) => (
  <ToastContext value={[() => {}, () => {}]}>
    <StoreContext value={{ store: { storeId: '7' } as StoreRecord }}>{children}</StoreContext>
  </ToastContext>
);

it('leaves the cart of the next shopper alone when the answer comes late', async () => {
  const { promise, resolve } = Promise.withResolvers();
  const { asked } = serveConsumer({ 'POST /orders/stores/7': promise });
  put('mug');
  const { result } = await renderHook(useCreateOrder, { wrapper: Around });
  const ordering = result.current();
  await waitFor(() => expect(asked).toHaveLength(1));
  endSession();
  put('mug');
  resolve({ checkoutStatus: 'ORDER_CREATED', orderDetails: { id: 'o1', status: 'INITIATED' } });
  expect(await ordering).toBeUndefined();
  expect(cartOf('7').items).toHaveLength(1);
});

it('makes one order for a shopper who leaves meanwhile and returns to pay', async () => {
  const { promise, resolve } = Promise.withResolvers();
  const { asked } = serveConsumer({ 'POST /orders/stores/7': promise });
  const cart = { items: [{ id: 'mug', quantity: 1 }] };
  dispatch({ type: 'UPDATE_CART_ACTION', payload: { storeId: '7', cart, isSyncedWithServer: true } });
  const { result } = await renderHook(useCreateOrder, { wrapper: Around });
  const orders = [result.current(), result.current()];
  await waitFor(() => expect(asked).toHaveLength(1));
  resolve({ checkoutStatus: 'ORDER_CREATED', orderDetails: { id: 'o1', status: 'INITIATED' } });
  for (const order of orders) expect(await order).toMatchObject({ orderDetails: { id: 'o1' } });
  expect(await result.current()).toMatchObject({ orderDetails: { id: 'o1' } });
  expect(asked).toHaveLength(1);
});
