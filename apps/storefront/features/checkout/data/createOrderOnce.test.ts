import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { createOrderOnce } from './createOrderOnce';

const CART_UPDATED = 1_000;
const MADE = { id: 'o2', status: 'PENDING', createdAt: CART_UPDATED + 5 };
const EARLIER = { id: 'o1', status: 'PENDING', createdAt: CART_UPDATED - 5 };
const CREATED = { checkoutStatus: 'ORDER_CREATED', orderDetails: MADE };
const LOST = new Error('Connection lost');

const CREATE = 'POST /orders/stores/7';
const LIST = 'GET /orders';

const order = () =>
  createOrderOnce({ storeId: '7' }, CART_UPDATED).then(
    ({ orderDetails }) => orderDetails?.id,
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

  it('takes a refusal for what it is', async () => {
    const { asked } = serveConsumer({ [CREATE]: refusal(400, 'No'), [LIST]: { orders: [MADE] } });
    expect(await order()).toBe('No');
    expect(asked).toEqual([CREATE]);
  });
});
