import { act, render, renderHook, screen } from '@testing-library/react-native';
import { Component, type ReactNode, Suspense } from 'react';
import { Text } from 'react-native';
import { ApiError } from '../api/ApiError';
import { appendNew } from './appendNew';
import {
  fetchData,
  fetchNow,
  forgetFailure,
  invalidate,
  readData,
  resetData,
  sendChange,
  writeData,
} from './dataCache';
import { defineChange } from './defineChange';
import { defineEndpoint, type Endpoint, rewrite } from './defineEndpoint';
import { Entity } from './Entity';
import { useCachedData } from './useCachedData';
import { useData } from './useData';
import { useRecord } from './useRecord';
import { useRun } from './useRun';

type Order = { id: string; status?: string; items?: string[]; note?: string };
type Page = { orders: Order[]; cursor: string };
type PageParams = { storeId: string; cursor?: string };

/** The server: its current answer for each path, and the requests that it got. */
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

const OrderCancel = defineChange({
  name: 'OrderCancel',
  send: (id: string) => server.get<Order>(`cancel/${id}`),
  shape: OrderEntity,
  expects: id => ({ id, status: 'CANCELLED' }),
  refreshes: id => [OrderDetail(id)],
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

/** Two endpoints for the same cart. */
const FetchCart = defineEndpoint({
  name: 'FetchCart',
  key: (storeId: string) => `cart/${storeId}`,
  fetch: (storeId: string) => server.get<{ total: number }>(`cart/${storeId}`),
});
const UpdateCart = defineChange({
  name: 'UpdateCart',
  key: (storeId: string) => `cart/${storeId}`,
  send: (storeId: string) => server.get<{ total: number }>(`update/${storeId}`),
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
    await act(async () => forgetFailure(new Error()));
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
    await act(async () => invalidate(OrderDetail));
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
    await sendChange(OrderCancel('1'));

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
    await sendChange(OrderCancel('1'));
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
    await act(() => sendChange(UpdateCart('7')));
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
    const updating = sendChange(UpdateCart('7'));
    resetData();
    late.resolve({ total: 1 });
    await updating;
    expect(readData(FetchCart('7'))).toBeUndefined();
  });

  it('tells those who only read that their data have gone, and what comes later', async () => {
    writeData(FetchCart('7'), { total: 1 });
    const { result } = await renderHook(() => useCachedData(FetchCart('7')));
    await act(async () => resetData());
    expect(result.current).toBeUndefined();
    await act(async () => writeData(FetchCart('7'), { total: 2 }));
    expect(result.current).toEqual({ total: 2 });
  });
});

describe('a change', () => {
  const shown = () => [
    readData(OrderDetail('1'))?.status,
    readData(OrderList({ storeId: '9' }))?.orders[0]?.status,
  ];
  const refusal = new ApiError('Already packed', { statusCode: 409 });
  const lost = new Error('no connection');

  beforeEach(async () => {
    server.answers['order/1'] = { id: '1', status: 'PAID' };
    server.answers['orders/9/'] = { orders: [{ id: '1', status: 'PAID' }], cursor: '' };
    await fetchData(OrderDetail('1'));
    await fetchData(OrderList({ storeId: '9' }));
  });

  it.each([
    { name: 'made', answer: { id: '1', status: 'CANCELLED' }, says: 'PAID', ends: 'CANCELLED' },
    { name: 'refused', answer: refusal, says: 'PAID', ends: 'PAID', failure: refusal },
    { name: 'made, its answer lost', answer: lost, says: 'CANCELLED', ends: 'CANCELLED' },
    { name: 'lost on its way', answer: lost, says: 'PAID', ends: 'PAID', failure: lost },
    { name: 'lost, and nobody can be asked', answer: lost, says: lost, ends: 'PAID', failure: lost },
  ])('shows at once wherever the record is, and in the end what is true: $name', async row => {
    const answer = deferred<unknown>();
    server.answers['cancel/1'] = answer.promise;
    const sending = sendChange(OrderCancel('1')).catch(failure => failure);
    expect(shown()).toEqual(['CANCELLED', 'CANCELLED']);

    server.answers['order/1'] = row.says === lost ? lost : { id: '1', status: row.says };
    answer.resolve(row.answer);
    const result = await sending;
    expect(result instanceof Error ? result : undefined).toBe(row.failure);
    expect(shown()).toEqual([row.ends, row.ends]);
  });

  it('keeps what another change shows when one is refused, and when an older state arrives', async () => {
    const setNote = defineChange({
      name: 'SetNote',
      send: (note: string) => server.get<object>(`note/${note}`),
      expects: () => ({}),
      rewrites: (_, note) => [rewrite(FetchCart('7'), cart => cart && { ...cart, [note]: true })],
    });
    const [a, b] = [deferred<unknown>(), deferred<unknown>()];
    server.answers = { 'note/a': a.promise, 'note/b': b.promise, 'cart/7': { total: 1 } };
    await fetchNow(FetchCart('7'));
    const first = sendChange(setNote('a')).catch(() => {});
    const second = sendChange(setNote('b'));
    await fetchNow(FetchCart('7'));
    expect(readData(FetchCart('7'))).toEqual({ total: 1, a: true, b: true });

    a.resolve(refusal);
    await first;
    expect(readData(FetchCart('7'))).toEqual({ total: 1, b: true });
    b.resolve({});
    await second;
    expect(readData(FetchCart('7'))).toEqual({ total: 1, b: true });
  });

  it('reaches the server after earlier ones of the same thing, and shows the last at once', async () => {
    const setStatus = defineChange({
      name: 'SetStatus',
      send: (id: string, status: string) => server.get<Order>(`${status}/${id}`),
      shape: OrderEntity,
      expects: (id, status) => ({ id, status }),
    });
    const held = deferred<unknown>();
    server.answers = { 'HELD/1': held.promise, 'PAID/1': lost, 'SENT/1': { id: '1', status: 'SENT' } };
    server.asked = [];
    const sending = ['HELD', 'PAID', 'SENT'].map(status => sendChange(setStatus('1', status)));
    const ends = Promise.allSettled(sending);
    expect(shown()).toEqual(['SENT', 'SENT']);
    await act(async () => {});
    expect(server.asked).toEqual(['HELD/1']);

    held.resolve({ id: '1', status: 'HELD' });
    expect((await ends).map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
    expect(server.asked).toEqual(['HELD/1', 'PAID/1', 'SENT/1']);
    expect(shown()).toEqual(['SENT', 'SENT']);
  });

  it('leaves nothing behind when another shopper has signed in meanwhile', async () => {
    const answer = deferred<unknown>();
    server.answers['cancel/1'] = answer.promise;
    const sending = sendChange(OrderCancel('1')).catch(() => {});
    resetData();
    server.asked = [];
    answer.resolve(lost);
    await sending;
    expect(server.asked).toEqual([]);
    expect(readData(OrderDetail('1'))).toBeUndefined();
  });
});

it('drops results that nobody has read for long, and their records', async () => {
  const Kept = defineEndpoint({ name: 'Kept', fetch: async () => 'kept', isKept: true });
  server.answers = { 'order/1': { id: '1' }, 'order/2': { id: '2' }, 'order/3': { id: '3' } };
  await Promise.all([fetchNow(OrderDetail('1')), fetchNow(Kept())]);
  await show(<OrderView id="2" />);
  await screen.findByText('2 is NEW');

  const later = Date.now() + 31 * 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await fetchNow(OrderDetail('3'));
  jest.restoreAllMocks();
  expect(['1', '2', '3'].map(id => readData(OrderDetail(id))?.id)).toEqual([undefined, '2', '3']);
  expect(readData(Kept())).toBe('kept');
  const { result } = await renderHook(() => useRecord(OrderEntity, '1'));
  expect(result.current).toBeNull();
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
  const { result } = await renderHook(() => useRun((id: string) => sendChange(OrderCancel(id))));
  await act(async () => {
    result.current[0]('1');
    result.current[0]('1');
  });
  expect(result.current[1]).toBe(true);
  const refusal = new ApiError('refused', { statusCode: 400 });
  await act(async () => answer.resolve(refusal));
  expect(result.current.slice(1)).toEqual([false, refusal]);
  expect(server.asked).toEqual(['cancel/1']);
});
