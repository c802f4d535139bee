import { fetchData, fetchNow, readData, resetData, sendChange } from '@storefront/shell/dataCache/dataCache';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { createOrderApi, NewestOrders, OrderCancel, OrderDetail, OrderList, RateOrder } from './orders';

beforeEach(resetData);

const order = (id: string, more: object = {}) => ({ id, status: 'PENDING', ...more });

it('makes a bare order whole', async () => {
  serveConsumer({ 'GET /orders/7/details': order('7', { storeDetails: { id: '42' } }) });
  expect(await fetchData(OrderDetail('7'))).toMatchObject({
    items: [],
    createdAt: 0,
    guestOrder: false,
    storeId: '42',
    storeDetails: { settings: {} },
    bill: {},
  });
});

it('joins the pages of the list, each order once, and ends', async () => {
  const { answers } = serveConsumer({ 'GET /orders': { orders: [order('3'), order('2')], cursor: '2' } });
  await fetchData(OrderList({ storeId: '42' }));
  answers['GET /orders'] = { orders: [order('2'), order('1')], cursor: '2' };
  await fetchNow(OrderList({ storeId: '42', cursor: '2' }));

  const list = readData(OrderList({ storeId: '42' }));
  expect(list?.orders.map(({ id }) => id)).toEqual(['3', '2', '1']);
  expect(list?.cursor).toBe('');
});

it('brings new orders in ahead of those that are held, but never to the next shopper', async () => {
  const { answers } = serveConsumer({ 'GET /orders': { orders: [order('2'), order('1')], cursor: '1' } });
  await fetchData(OrderList({}));
  answers['GET /orders'] = { orders: [order('3'), order('2')], cursor: '2' };
  await fetchNow(NewestOrders({}));
  expect(readData(OrderList({}))).toMatchObject({
    orders: [{ id: '3' }, { id: '2' }, { id: '1' }],
    cursor: '1',
  });

  const late = fetchNow(NewestOrders({}));
  resetData();
  await late;
  expect(readData(OrderList({}))).toBeUndefined();
});

it('shows a cancelled and a rated order as such in the list, too', async () => {
  serveConsumer({
    'GET /orders': { orders: [order('3', { items: [{ item: { id: 'a', name: 'Mug' }, quantity: 1 }] })] },
    'POST /orders/3/cancel': order('3', { status: 'CANCELLED_USER' }),
    'PATCH /orders/3/rating': { done: true },
  });
  await fetchData(OrderList({}));
  await sendChange(OrderCancel('3'));
  await sendChange(RateOrder({ orderId: '3', value: 4 }));
  expect(readData(OrderList({}))?.orders[0]).toMatchObject({
    status: 'CANCELLED_USER',
    rating: { value: 4 },
  });
});

it('tells of an order that was not created by its status, not by a failure', async () => {
  serveConsumer({ 'POST /orders/stores/42': { checkoutStatus: 'BILL_PRICE_INCREASED', message: 'More' } });
  expect(await createOrderApi({ storeId: '42' })).toEqual({
    checkoutStatus: 'BILL_PRICE_INCREASED',
    message: 'More',
    orderDetails: undefined,
  });
});
