import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { createOrderOnce, ORDERED_UNSEEN } from './createOrderOnce';

const CART_UPDATED = 1_000;
const LINE = { item: { id: 'mug' }, quantity: 1 };
const MADE = { id: 'o2', status: 'PENDING', createdAt: CART_UPDATED + 5, items: [LINE] };
const EARLIER = { id: 'o1', status: 'PENDING', createdAt: CART_UPDATED - 5 };
const CREATED = { checkoutStatus: 'ORDER_CREATED', orderDetails: MADE };
const LOST = new Error('Connection lost');

const CREATE = 'POST /orders/stores/7';
const LIST = 'GET /orders';

const tellOfEarlier = jest.fn();
const order = (finalBillTotal = 0, cartItems = [LINE]) =>
  createOrderOnce(
    { storeId: '7' },
    { updatedAt: CART_UPDATED, cartItems, bill: { finalBillTotal } },
    tellOfEarlier,
  ).then(
    ({ checkoutStatus, orderDetails }) => orderDetails?.id ?? checkoutStatus,
    (failure: Error) => failure.message,
  );
const creations = (asked: string[]) => asked.filter(request => request === CREATE).length;

describe('createOrderOnce', () => {
  it('finds the order whose answer got lost', async () => {
    const { asked } = serveConsumer({ [CREATE]: LOST, [LIST]: { orders: [MADE] } });
    expect(await order()).toBe('o2');
    expect(creations(asked)).toBe(1);
  });

  it('asks first on the next try when nobody could be asked', async () => {
    const { answers, asked } = serveConsumer({ [CREATE]: LOST, [LIST]: LOST });
    expect(await order()).toBe(LOST.message);
    expect(await order()).toBe(LOST.message);
    expect(creations(asked)).toBe(1);

    answers[LIST] = { orders: [MADE] };
    expect(await order()).toBe('o2');
    expect(creations(asked)).toBe(1);
  });

  it('orders again when the request never arrived', async () => {
    const { answers } = serveConsumer({ [CREATE]: LOST, [LIST]: { orders: [EARLIER] } });
    expect(await order()).toBe(LOST.message);

    answers[CREATE] = CREATED;
    expect(await order()).toBe('o2');
  });

  it('orders a cart that was changed since the answer got lost, and tells of the earlier order', async () => {
    const { answers, asked } = serveConsumer({ [CREATE]: LOST, [LIST]: LOST });
    await order();
    answers[CREATE] = { ...CREATED, orderDetails: { ...MADE, id: 'o3' } };
    answers[LIST] = { orders: [MADE] };
    expect(await order(0, [LINE, { ...LINE, item: { id: 'vase' } }])).toBe('o3');
    expect(creations(asked)).toBe(2);
    expect(tellOfEarlier).toHaveBeenCalledTimes(1);
  });

  it('takes a refusal for what it is', async () => {
    const { asked } = serveConsumer({ [CREATE]: refusal(400, 'No'), [LIST]: { orders: [MADE] } });
    expect(await order()).toBe('No');
    expect(asked).toEqual([CREATE]);
  });

  describe('for a guest, who may not see any orders,', () => {
    const CART = 'GET /stores/7/cart';
    const FULL = { cartViewData: { cartItems: [LINE] } };
    const guests = { [CREATE]: LOST, [LIST]: refusal(401) };

    it('knows by the empty cart that there is an order', async () => {
      const { asked } = serveConsumer({ ...guests, [CART]: { cartStatus: 'EMPTY_CART' } });
      expect(await order()).toBe(ORDERED_UNSEEN);
      expect(creations(asked)).toBe(1);
    });

    it('orders again what still lies in the cart', async () => {
      const { answers } = serveConsumer({ ...guests, [CART]: FULL });
      expect(await order()).toBe(LOST.message);
      answers[CREATE] = CREATED;
      expect(await order()).toBe('o2');
    });

    it('orders the same cart anew when there was something to pay, for the lost order can’t be paid', async () => {
      const full = jest.fn(() => FULL);
      const create = jest.fn().mockReturnValueOnce(LOST).mockReturnValue(CREATED);
      const put = 'PUT /stores/7/cart';
      serveConsumer({ ...guests, [CREATE]: create, [CART]: { cartStatus: 'EMPTY_CART' }, [put]: full });
      LocalCartManager.getInstance().dispatch({
        type: 'UPDATE_CART_ACTION',
        payload: { storeId: '7', cart: { items: [{ id: 'mug', quantity: 1 }] } },
      });
      expect(await order(400)).toBe('o2');
      expect(full).toHaveBeenCalledWith(
        expect.objectContaining({ cartItems: [expect.objectContaining({ id: 'mug' })] }),
      );
    });
  });
});
