import { cartSyncOf } from '@storefront/features/cart/data/CartSync';
import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useUpdateCartAddress } from '@storefront/features/cart/data/useLocalCart';
import { StoreContext } from '@storefront/features/store/data/StoreContext';
import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import {
  SelectedAddressInfoContext,
  SelectedAddressInfoProvider,
} from '@storefront/shell/address/SelectedAddressInfoContext';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type ReactNode, use } from 'react';
import { useCreateOrder } from '../../data/useCreateOrder';
import { useDeliveryAddress } from './useDeliveryAddress';

const storeId = '7';
const place = { city: 'Bengaluru', state: 'Karnataka', postalCode: '560038' };
const HOME = { ...place, id: 1 };
const WORK = { ...place, id: 2 };
const NEW = { ...place, id: 3 };

function Around({ children }: { children: ReactNode }) {
  const toast = [() => {}, () => {}] as const;
  return (
    <ToastContext value={toast}>
      <StoreContext value={{ store: { storeId } as StoreRecord }}>
        <SelectedAddressInfoProvider headers={{ addressId: '1' }}>{children}</SelectedAddressInfoProvider>
      </StoreContext>
    </ToastContext>
  );
}

/** A server that delivers to the latest address it was sent, and lists a new one from then on. */
function serveCart() {
  const order = jest.fn(() => ({ checkoutStatus: 'STORE_INACTIVE' }));
  const answers: Record<string, unknown> = { 'POST /orders/stores/7': order };
  for (const id of ['', 1, 2, 3]) {
    const cartViewData = {
      id: 'c',
      cartType: 'PHYSICAL',
      cartItems: [{ item: { id: 'mug', productType: 'PHYSICAL' }, quantity: 1 }],
      addresses: id === 3 ? [HOME, WORK, NEW] : [HOME, WORK],
      serviceableAddressId: String(id),
    };
    const view = { cartStatus: 'VALID_CART', cartViewData, payments: { active: true } };
    answers[`GET /stores/7/cart?userAddressId=${id}&cartKey=`] = view;
    answers[`PUT /stores/7/cart?userAddressId=${id}&customCartKey=`] = view;
  }
  serveConsumer(answers);
  return order;
}

function useCart() {
  const delivery = useDeliveryAddress(storeId, false);
  const selectForApp = use(SelectedAddressInfoContext)?.updateSelectedAddressInfo;
  return {
    delivery,
    selectForApp,
    selectForCart: useUpdateCartAddress(storeId),
    order: useCreateOrder(),
    shown: useCartViewData(storeId),
  };
}

type Cart = ReturnType<typeof useCart>;
const forApp = (cart: Cart, addressId: string) => cart.selectForApp?.(info => ({ ...info, addressId }));

describe('an order goes where its cart says', () => {
  it.each<{ name: string; choose?: (cart: Cart) => void; goesTo: string }>([
    { name: 'the host has chosen', goesTo: '1' },
    { name: 'it is chosen in the cart', choose: ({ delivery }) => delivery.selectAddress(WORK), goesTo: '2' },
    { name: 'it is chosen elsewhere in the app', choose: cart => forApp(cart, '2'), goesTo: '2' },
    { name: 'it has just been completed', choose: cart => cart.selectForCart('2'), goesTo: '2' },
    {
      name: 'it is so new that the cart doesn’t list it yet',
      choose(cart) {
        cart.selectForCart('3');
        forApp(cart, '3');
      },
      goesTo: '3',
    },
  ])('when $name', async ({ choose, goesTo }) => {
    resetData();
    LocalCartManager.getInstance().dispatch({ type: 'BULK_CLEAR_CART_ACTION' });
    Object.assign(Session.getInstance(), { tid: 't', token: 'token', userId: '1001' });
    const order = serveCart();
    const close = cartSyncOf(storeId).open({ isUrgent: true, say() {} });
    const { result } = await renderHook(useCart, { wrapper: Around });
    await waitFor(() => expect(result.current.delivery.address?.id).toBe(1));

    await act(async () => choose?.(result.current));
    await waitFor(() => expect(String(result.current.delivery.address?.id)).toBe(goesTo));
    await act(() => cartSyncOf(storeId).settle());

    expect(String(result.current.delivery.address?.id)).toBe(goesTo);
    await act(async () => void (await result.current.order(result.current.shown as CartViewData)));
    expect(order).toHaveBeenCalledWith(expect.objectContaining({ dropAddressId: goesTo }));
    close();
  });
});
