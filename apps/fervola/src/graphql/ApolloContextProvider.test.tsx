import '@fervola/testing/host';

import { gql, type TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, useQuery, useReactiveVar } from '@apollo/client/react';
import type { RequestHeaders } from '@fervola/shell/HostProps';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { emitHostEvent } from '@fervola/testing/host';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { ApolloContext, dinerVariable } from './ApolloContext';
import { ApolloContextProvider } from './ApolloContextProvider';
import { isLoggedInVariable } from './clientState';
import { getStorageData, updateStorageData } from './deviceStorage';
import { lazyQueryHook } from './operationHooks';
import { useOnDemandQuery } from './useOnDemandQuery';

const GREETING: TypedDocumentNode<{ greeting: string }> = gql`query greeting { greeting }`;
const ORDERS: TypedDocumentNode<{ orders: string }> = gql`query orders { orders }`;
const CREATE_ORDER: TypedDocumentNode<{ createOrder: string }> = gql`query createOrder { createOrder }`;

const GUEST = { userId: '0', token: '' };
const MEERA = { userId: '1', token: 'm' };
const ARJUN = { userId: '2', token: 'a' };
const mervanLocation = { latitude: 12, longitude: 77, areaName: 'Indiranagar', city: 'Bengaluru' };
const resumeAs = (mervanHeaders: RequestHeaders) =>
  act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', { mervanHeaders, mervanLocation }));

const nameOf = ({ headers }: { headers: Record<string, string> }) =>
  ({ '': 'guest', m: 'Meera', a: 'Arjun' })[headers.token ?? ''];

const open = (brenzoHeaders: RequestHeaders, children: React.ReactNode) =>
  render(
    <ApolloContextProvider brenzoHeaders={brenzoHeaders} buildConfig={{ mervanProxyUrl: 'http://server/' }}>
      {children}
    </ApolloContextProvider>,
  );

function Greeting() {
  const { data, refetch } = useQuery(GREETING);
  const { updateHeaders } = use(ApolloContext);
  return <Text onPress={() => updateHeaders(MEERA, refetch)}>{data?.greeting}</Text>;
}

function Orders() {
  const [askOrders, { data, loading }] = useLazyQuery(ORDERS);
  const press = () => {
    askOrders();
  };
  return <Text onPress={press}>{loading ? 'Wait' : (data?.orders ?? 'Ask')}</Text>;
}

const useCreateOrder = lazyQueryHook(CREATE_ORDER);
function Order() {
  const { run, data } = useOnDemandQuery(useCreateOrder);
  const isLoggedIn = useReactiveVar(isLoggedInVariable);
  return <Text onPress={() => run({})}>{`${data?.createOrder ?? 'Order'} ${isLoggedIn}`}</Text>;
}

afterEach(() => jest.restoreAllMocks());

it('lets a screen ask again as the diner who has just logged in, and stays logged in', async () => {
  serveGraphQL({ greeting: request => ({ data: { greeting: `Hello ${nameOf(request)}` } }) });
  await open(GUEST, <Greeting />);
  await fireEvent.press(await screen.findByText('Hello guest'));
  expect(await screen.findByText('Hello Meera')).toBeTruthy();

  await act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', { mervanLocation }));
  expect(isLoggedInVariable()).toBe(true);
});

it('notices that the host has ended a session that began inside the app', async () => {
  serveGraphQL({ greeting: request => ({ data: { greeting: `Hello ${nameOf(request)}` } }) });
  await open(GUEST, <Greeting />);
  await resumeAs(GUEST);
  await fireEvent.press(await screen.findByText('Hello guest'));
  await screen.findByText('Hello Meera');
  await resumeAs(GUEST);
  expect(await screen.findByText('Hello guest')).toBeTruthy();
});

describe.each([
  { from: GUEST, to: MEERA, before: 'Orders of guest', after: 'Orders of Meera' },
  { from: MEERA, to: ARJUN, before: 'Orders of Meera', after: 'Orders of Arjun' },
  { from: ARJUN, to: GUEST, before: 'Orders of Arjun', after: 'Orders of guest' },
])('from “$before” to “$after”', ({ from, to, before, after }) => {
  it('asks anew for what is shown', async () => {
    serveGraphQL({ orders: request => ({ data: { orders: `Orders of ${nameOf(request)}` } }) });
    await open(from, <Orders />);
    await fireEvent.press(screen.getByText('Ask'));
    await screen.findByText(before);
    await resumeAs(to);
    expect(await screen.findByText(after)).toBeTruthy();
  });

  it('ends a wait with the answer for the new diner, also when the former one’s comes late', async () => {
    const late: (() => void)[] = [];
    serveGraphQL({
      orders: async request => {
        if (request.headers.token === from.token) await new Promise<void>(resolve => late.push(resolve));
        return { data: { orders: `Orders of ${nameOf(request)}` } };
      },
    });
    await open(from, <Orders />);
    await fireEvent.press(screen.getByText('Ask'));
    await screen.findByText('Wait');
    await resumeAs(to);
    expect(await screen.findByText(after)).toBeTruthy();
    await act(async () => {
      for (const answer of late) answer();
    });
    expect(screen.getByText(after)).toBeTruthy();
  });
});

it('shows nothing of the diner before when the host opens the app for another', async () => {
  serveGraphQL({ greeting: request => ({ data: { greeting: `Hello ${nameOf(request)}` } }) });
  const { unmount } = await open(MEERA, <Greeting />);
  await screen.findByText('Hello Meera');
  await unmount();
  await open(ARJUN, <Greeting />);
  expect(await screen.findByText('Hello Arjun')).toBeTruthy();
});

it('names the next diner in every header, and shows nothing that the former one has left on the phone', async () => {
  const requests = serveGraphQL({ orders: () => ({ data: { orders: 'None' } }) });
  const phone = { deviceId: 'd', appVersion: '9' };
  const first = await open({ ...MEERA, ...phone, sid: 's1', userName: 'Meera' }, <Orders />);
  await updateStorageData('recentPayment', 'Neem House');
  await updateStorageData('rdpShareCount', '2');
  // A host that sends only a part of the session.
  await resumeAs(ARJUN);
  await fireEvent.press(screen.getByText('Ask'));
  await screen.findByText('None');
  expect(requests[0]?.headers).toMatchObject({ token: 'a', userid: '2', deviceid: 'd', appversion: '9' });
  expect(requests[0]?.headers).not.toHaveProperty('sid');
  expect(requests[0]?.headers).not.toHaveProperty('username');
  expect(await getStorageData('recentPayment')).toBeNull();
  expect(await getStorageData('rdpShareCount')).toBe('2');

  // The diner also changes while the app is closed.
  await updateStorageData('recentSearchesv2', '[]');
  await first.unmount();
  dinerVariable(undefined);
  // Another host sends the same id as a number.
  const second = await open({ ...ARJUN, userId: 2 as unknown as string }, null);
  expect(await getStorageData('recentSearchesv2')).toBe('[]');
  await second.unmount();
  dinerVariable(undefined);
  await open(MEERA, null);
  expect(await getStorageData('recentSearchesv2')).toBeNull();
});

it('names a guest who logs in, where they are by now, and keeps what they have searched for', async () => {
  const requests = serveGraphQL({ orders: () => ({ data: { orders: 'None' } }) });
  const guest = { ...GUEST, sid: 'guest', userName: '', latitude: '19' };
  await open(guest, <Orders />);
  await updateStorageData('recentSearchesv2', '["dosa"]');
  await resumeAs(guest);
  await resumeAs(MEERA);
  await fireEvent.press(screen.getByText('Ask'));
  await screen.findByText('None');
  expect(requests[0]?.headers).toMatchObject({ token: 'm', userid: '1', latitude: '12' });
  expect(requests[0]?.headers).not.toHaveProperty('sid');
  expect(requests[0]?.headers).not.toHaveProperty('username');
  expect(await getStorageData('recentSearchesv2')).toBe('["dosa"]');
});

it('orders once, whoever signs in after, and keeps what lives on the phone', async () => {
  const requests = serveGraphQL({ createOrder: () => ({ data: { createOrder: 'Ordered' } }) });
  await open(MEERA, <Order />);
  await fireEvent.press(await screen.findByText('Order true'));
  await screen.findByText('Ordered true');
  await resumeAs(ARJUN);
  await resumeAs(GUEST);
  expect(await screen.findByText('Ordered false')).toBeTruthy();
  expect(requests).toHaveLength(1);
});

it('brings up to date what a diner sees who returns after long, and keeps it without a network', async () => {
  let answer = (): object => ({ data: { orders: 'Table for tomorrow' } });
  const requests = serveGraphQL({
    orders: () => answer(),
    createOrder: () => ({ data: { createOrder: 'Ordered' } }),
  });
  await open(
    MEERA,
    <>
      <Orders />
      <Order />
    </>,
  );
  await fireEvent.press(screen.getByText('Ask'));
  await fireEvent.press(screen.getByText('Order true'));
  await screen.findByText('Ordered true');
  const leaveFor = async (minutes: number) => {
    await act(() => emitHostEvent('FERVOLA_ONBLUR_EVENT', undefined));
    const later = Date.now() + minutes * 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    await resumeAs(MEERA);
  };

  const timesAsked = () => requests.filter(({ operationName }) => operationName === 'orders').length;
  answer = () => ({ data: { orders: 'Table for today' } });
  await leaveFor(20);
  expect(timesAsked()).toBe(1);
  await leaveFor(40);
  expect(await screen.findByText('Table for today')).toBeTruthy();

  answer = () => ({ errors: [{ message: 'down' }] });
  await leaveFor(40);
  await waitFor(() => expect(timesAsked()).toBe(4));
  expect(screen.getByText('Table for today')).toBeTruthy();
  expect(requests.filter(({ operationName }) => operationName === 'createOrder')).toHaveLength(1);
});
