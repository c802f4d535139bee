import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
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
const CART = 'GET /stores/7/cart';

/** The server's cart, with these lines until an order empties it. */
const holding = (...cartItems: (typeof LINE)[]) => ({
  [CART]: cartItems.length ? { cartViewData: { cartItems } } : { cartStatus: 'EMPTY_CART' },
});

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

beforeEach(() => {
  resetData();
  LocalCartManager.getInstance().dispatch({ type: 'BULK_CLEAR_CART_ACTION' });
  Object.assign(Session.getInstance(), { userId: '1001', token: 'token' });
});

describe('createOrderOnce', () => {
  it('finds the order whose answer got lost', async () => {
    const { asked } = serveConsumer({ ...holding(LINE), [CREATE]: LOST, [LIST]: { orders: [MADE] } });
    expect(await order()).toBe('o2');
    expect(creations(asked)).toBe(1);
  });

  it('asks first on the next try when nobody could be asked', async () => {
    const { answers, asked } = serveConsumer({ ...holding(LINE), [CREATE]: LOST, [LIST]: LOST });
    expect(await order()).toBe(LOST.message);
    expect(await order()).toBe(LOST.message);
    expect(creations(asked)).toBe(1);

    answers[LIST] = { orders: [MADE] };
    expect(await order()).toBe('o2');
    expect(creations(asked)).toBe(1);
  });

  it('orders again when the request never arrived', async () => {
    const { answers } = serveConsumer({ ...holding(LINE), [CREATE]: LOST, [LIST]: { orders: [EARLIER] } });
    expect(await order()).toBe(LOST.message);

    answers[CREATE] = CREATED;
    expect(await order()).toBe('o2');
  });

  it('orders a cart that was changed since the answer got lost, and tells of the earlier order', async () => {
    const { answers, asked } = serveConsumer({ ...holding(LINE), [CREATE]: LOST, [LIST]: LOST });
    await order();
    const vase = { ...LINE, item: { id: 'vase' } };
    Object.assign(answers, holding(LINE, vase));
    answers[CREATE] = { ...CREATED, orderDetails: { ...MADE, id: 'o3' } };
    answers[LIST] = { orders: [MADE] };
    expect(await order(0, [LINE, vase])).toBe('o3');
    expect(creations(asked)).toBe(2);
    expect(tellOfEarlier).toHaveBeenCalledTimes(1);
  });

  it('takes a refusal for what it is', async () => {
    const { asked } = serveConsumer({
      ...holding(LINE),
      [CREATE]: refusal(400, 'No'),
      [LIST]: { orders: [MADE] },
    });
    expect(await order()).toBe('No');
    expect(asked).not.toContain(LIST);
    expect(creations(asked)).toBe(1);
  });

  describe('for a guest, who may not see any orders,', () => {
    /** Takes the order, but its answer gets lost. */
    const takeOrder = (answers: Record<string, unknown>) =>
      jest.fn(() => {
        Object.assign(answers, holding());
        return LOST;
      });
    const guests = { ...holding(LINE), [CREATE]: LOST as unknown, [LIST]: refusal(401) };

    beforeEach(() => {
      Object.assign(Session.getInstance(), { userId: '0', token: '' });
      const cart = { items: [{ id: 'mug', quantity: 1 }] };
      LocalCartManager.getInstance().dispatch({
        type: 'UPDATE_CART_ACTION',
        payload: { storeId: '7', cart, isSyncedWithServer: true },
      });
    });

    it('knows by the empty cart that there is an order', async () => {
      const { answers, asked } = serveConsumer({ ...guests });
      answers[CREATE] = takeOrder(answers);
      expect(await order()).toBe(ORDERED_UNSEEN);
      expect(creations(asked)).toBe(1);
    });

    it('orders again what still lies in the cart', async () => {
      const { answers } = serveConsumer({ ...guests });
      expect(await order()).toBe(LOST.message);
      answers[CREATE] = CREATED;
      expect(await order()).toBe('o2');
    });

    it('orders the same cart anew when there was something to pay, for the lost order can’t be paid', async () => {
      const { answers } = serveConsumer({ ...guests });
      const full = jest.fn(() => holding(LINE)[CART]);
      answers['PUT /stores/7/cart'] = full;
      answers[CREATE] = jest.fn(() => CREATED as unknown).mockImplementationOnce(takeOrder(answers));
      expect(await order(400)).toBe('o2');
      expect(full).toHaveBeenCalledWith(
        expect.objectContaining({ cartItems: [expect.objectContaining({ id: 'mug' })] }),
      );
    });
  });
});
