import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Component, type ReactNode, Suspense } from 'react';
import { Text } from 'react-native';
import { appendNew } from './appendNew';
import {
  fetchData,
  fetchNow,
  forgetFailures,
  invalidate,
  invalidateAll,
  readData,
  resetData,
  writeData,
} from './dataCache';
import { defineEndpoint, type Endpoint, rewrite } from './defineEndpoint';
import { Entity } from './Entity';
import { useCachedData } from './useCachedData';
import { useData } from './useData';
import { useRecord } from './useRecord';
import { useRun } from './useRun';

type Order = { id: string; status?: string; items?: string[]; note?: string };
type Page = { orders: Order[]; cursor: string };
type PageParams = { storeId: string; cursor?: string };

/** The server: what each path answers now, and what it was asked. */
const server = {
  answers: {} as Record<string, unknown>,
  asked: [] as string[],
  async get<Answer>(path: string): Promise<Answer> {
    server.asked.push(path);
    const answer = await server.answers[path];
    if (answer instanceof Error) throw answer;
    return answer as Answer;
  },
};

function deferred<Value>() {
  let resolve: (value: Value) => void = () => {};
  const promise = new Promise<Value>(done => {
    resolve = done;
  });
  return { promise, resolve };
}

const OrderEntity = new Entity<Order>({
  name: 'Order',
  id: order => order.id,
  defaults: { items: [], status: 'NEW' },
});

const OrderDetail = defineEndpoint({
  name: 'OrderDetail',
  fetch: (id: string) => server.get<Order>(`order/${id}`),
  shape: OrderEntity,
  waitWhenStale: true,
});

const OrderCancel = defineEndpoint({
  name: 'OrderCancel',
  fetch: (id: string) => server.get<Order>(`cancel/${id}`),
  shape: OrderEntity,
  isChange: true,
});

const OrderList: Endpoint<[PageParams], Page> = defineEndpoint({
  name: 'OrderList',
  fetch: ({ storeId, cursor = '' }: PageParams) => server.get<Page>(`orders/${storeId}/${cursor}`),
  shape: { orders: [OrderEntity] },
  rewrites: (page, { storeId, cursor }) =>
    cursor
      ? [
          rewrite(OrderList({ storeId }), held => ({
            ...page,
            orders: appendNew(held?.orders, page.orders, order => order.id),
          })),
        ]
      : [],
});

/** Two endpoints of one cart. */
const FetchCart = defineEndpoint({
  name: 'FetchCart',
  key: (storeId: string) => `cart/${storeId}`,
  fetch: (storeId: string) => server.get<{ total: number }>(`cart/${storeId}`),
});
const UpdateCart = defineEndpoint({
  name: 'UpdateCart',
  key: (storeId: string) => `cart/${storeId}`,
  fetch: (storeId: string) => server.get<{ total: number }>(`update/${storeId}`),
  isChange: true,
});

class Boundary extends Component<{ children: ReactNode }> {
  override state = { error: null as Error | null };
  static getDerivedStateFromError = (error: Error) => ({ error });
  override render() {
    return this.state.error ? <Text>failed: {this.state.error.message}</Text> : this.props.children;
  }
}

const show = (children: ReactNode) =>
  render(
    <Boundary>
      <Suspense fallback={<Text>loading</Text>}>{children}</Suspense>
    </Boundary>,
  );

function OrderView({ id = '1' }) {
  const order = useData(OrderDetail(id));
  return <Text>{`${order.id} is ${order.status}`}</Text>;
}

function ListView() {
  return <Text>{`${useData(OrderList({ storeId: '9' })).orders.length} orders`}</Text>;
}

beforeEach(() => {
  resetData();
  server.answers = {};
  server.asked = [];
});

describe('reading with suspension', () => {
  it('shares one request between readers and shows what came', async () => {
    server.answers['order/1'] = { id: '1', status: 'PAID' };
    await show(
      <>
        <OrderView />
        <OrderView />
      </>,
    );
    expect(await screen.findAllByText('1 is PAID')).toHaveLength(2);
    expect(server.asked).toEqual(['order/1']);
  });

  it('hands a failure to the boundary once, and asks again after a retry', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    server.answers['order/1'] = new Error('no connection');
    await show(<OrderView />);
    expect(await screen.findByText('failed: no connection')).toBeTruthy();
    expect(server.asked).toHaveLength(1);

    server.answers['order/1'] = { id: '1' };
    await act(async () => forgetFailures());
    await screen.unmount();
    await show(<OrderView />);
    expect(await screen.findByText('1 is NEW')).toBeTruthy();
    jest.restoreAllMocks();
  });
});

describe('a stale result', () => {
  beforeEach(async () => {
    server.answers = { 'order/1': { id: '1', status: 'PAID' }, 'orders/9/': { orders: [{ id: '2' }] } };
    await Promise.all([fetchData(OrderDetail('1')), fetchData(OrderList({ storeId: '9' }))]);
    const later = Date.now() + 61_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
  });
  afterEach(() => jest.restoreAllMocks());

  it('shows at once, is refreshed, and stays when that fails', async () => {
    server.answers['orders/9/'] = new Error('no connection');
    await show(<ListView />);
    expect(screen.getByText('1 orders')).toBeTruthy();
    expect(server.asked).toHaveLength(3);
  });

  it('is waited for where the endpoint says so, unless it cannot be refreshed', async () => {
    const answer = deferred<Error>();
    server.answers['order/1'] = answer.promise;
    await show(<OrderView />);
    expect(screen.getByText('loading')).toBeTruthy();
    await act(async () => answer.resolve(new Error('no connection')));
    expect(await screen.findByText('1 is PAID')).toBeTruthy();
  });
});

describe('invalidating', () => {
  it('makes readers wait for the new result', async () => {
    server.answers['order/1'] = { id: '1', status: 'PAID' };
    await show(<OrderView />);
    await screen.findByText('1 is PAID');

    const answer = deferred<Order>();
    server.answers['order/1'] = answer.promise;
    await act(async () => invalidate(OrderDetail('1')));
    expect(await screen.findByText('loading')).toBeTruthy();
    await act(async () => answer.resolve({ id: '1', status: 'SHIPPED' }));
    expect(await screen.findByText('1 is SHIPPED')).toBeTruthy();
  });

  it('gives the old result back when the new one cannot be had', async () => {
    server.answers['order/1'] = { id: '1', status: 'PAID' };
    await show(<OrderView />);
    await screen.findByText('1 is PAID');

    server.answers['order/1'] = new Error('no connection');
    await act(async () => invalidateAll(OrderDetail));
    expect(await screen.findByText('1 is PAID')).toBeTruthy();
    expect(server.asked).toHaveLength(2);
  });

  it('does not take an answer that was asked for before', async () => {
    const early = deferred<{ total: number }>();
    server.answers['cart/7'] = early.promise;
    const reading = fetchData(FetchCart('7'));
    await act(async () => {});
    invalidate(FetchCart('7'));
    server.answers['cart/7'] = { total: 2 };
    early.resolve({ total: 1 });
    expect(await reading).toEqual({ total: 2 });
    expect(readData(FetchCart('7'))).toEqual({ total: 2 });
  });
});

describe('one record in many results', () => {
  it('refreshes lists and details, whichever endpoint brings it', async () => {
    server.answers['order/1'] = { id: '1', status: 'PAID', items: ['tea'] };
    server.answers['orders/9/'] = { orders: [{ id: '1', status: 'PAID' }, { id: '2' }], cursor: '' };
    server.answers['cancel/1'] = { id: '1', status: 'CANCELLED' };
    await fetchData(OrderDetail('1'));
    await fetchData(OrderList({ storeId: '9' }));
    await fetchNow(OrderCancel('1'));

    const cancelled = { id: '1', status: 'CANCELLED', items: ['tea'] };
    expect(readData(OrderDetail('1'))).toEqual(cancelled);
    expect(readData(OrderList({ storeId: '9' }))?.orders[0]).toEqual(cancelled);
    const { result } = await renderHook(() => useRecord(OrderEntity, { status: 'CANCELLED' }));
    expect(result.current).toEqual(cancelled);
  });

  it('forgets a field that its source no longer gives', async () => {
    server.answers['order/1'] = { id: '1', note: 'fragile' };
    await fetchNow(OrderDetail('1'));
    server.answers['order/1'] = { id: '1' };
    await fetchNow(OrderDetail('1'));
    expect(readData(OrderDetail('1'))).not.toHaveProperty('note');
  });

  it('keeps what a change said when an older read comes late', async () => {
    const list = deferred<Page>();
    server.answers['orders/9/'] = list.promise;
    server.answers['cancel/1'] = { id: '1', status: 'CANCELLED' };
    const reading = fetchData(OrderList({ storeId: '9' }));
    await fetchNow(OrderCancel('1'));
    list.resolve({ orders: [{ id: '1', status: 'PAID' }], cursor: '' });
    expect((await reading).orders[0]?.status).toBe('CANCELLED');
  });

  it.each([
    ['no list', { orders: null, cursor: '' }],
    ['a text for a record', { orders: ['?', null, { status: 'PAID' }], cursor: '' }],
    ['nothing', null],
  ])('takes a broken answer as it comes: %s', async (_, answer) => {
    server.answers['orders/9/'] = answer;
    await expect(fetchData(OrderList({ storeId: '9' }))).resolves.toBeDefined();
  });
});

describe('writes and late answers', () => {
  it('keeps the newer write, whoever answers late', async () => {
    const read = deferred<{ total: number }>();
    server.answers['cart/7'] = read.promise;
    server.answers['update/7'] = { total: 5 };
    const { result } = await renderHook(() => useCachedData(FetchCart('7')));
    const reading = fetchData(FetchCart('7'));
    await act(() => fetchNow(UpdateCart('7')));
    expect(result.current).toEqual({ total: 5 });

    await act(async () => {
      read.resolve({ total: 0 });
      await reading;
    });
    expect(result.current).toEqual({ total: 5 });
    await act(async () => writeData(FetchCart('7'), held => ({ total: (held?.total ?? 0) + 1 })));
    expect(result.current).toEqual({ total: 6 });
  });

  it('lets go of answers from before a reset', async () => {
    const late = deferred<{ total: number }>();
    server.answers['update/7'] = late.promise;
    const updating = fetchNow(UpdateCart('7'));
    resetData();
    late.resolve({ total: 1 });
    await updating;
    expect(readData(FetchCart('7'))).toBeUndefined();
  });
});

it('merges pages into the first one, the same page twice as once', async () => {
  server.answers['orders/9/'] = { orders: [{ id: '1' }], cursor: 'b' };
  server.answers['orders/9/b'] = { orders: [{ id: '1' }, { id: '2' }], cursor: '' };
  await fetchData(OrderList({ storeId: '9' }));
  await fetchNow(OrderList({ storeId: '9', cursor: 'b' }));
  await fetchNow(OrderList({ storeId: '9', cursor: 'b' }));
  const held = readData(OrderList({ storeId: '9' }));
  expect(held?.orders.map(order => order.id)).toEqual(['1', '2']);
  expect(held?.cursor).toBe('');
});

it('runs a request once, whatever the finger does, and keeps the failure', async () => {
  const answer = deferred<Error>();
  server.answers['cancel/1'] = answer.promise;
  const { result } = await renderHook(() => useRun((id: string) => fetchNow(OrderCancel(id))));
  await act(async () => {
    result.current[0]('1');
    result.current[0]('1');
  });
  expect(result.current[1]).toBe(true);
  await act(async () => answer.resolve(new Error('refused')));
  expect(result.current.slice(1)).toEqual([false, new Error('refused')]);
  expect(server.asked).toEqual(['cancel/1']);
});
