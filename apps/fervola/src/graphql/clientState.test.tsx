import { ApolloProvider, useQuery } from '@apollo/client/react';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  GET_CONFIG,
  GET_PAYMENT_SUCCESS_DATA,
  GET_XP_FLAGS,
  setFavouriteDictionary,
  setXpEnabledSearch,
} from './clientState';
import { createClient } from './createClient';

const client = createClient({ url: 'http://server/' });
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

it('answers from the phone alone, at once, also for values that are absent', async () => {
  const requests = serveGraphQL({});
  const { result } = await renderHook(() => useQuery(GET_PAYMENT_SUCCESS_DATA).data, { wrapper });
  expect(result.current).toEqual({ lastPaymentsData: null, paymentSuccessFunnel: false });

  setXpEnabledSearch(undefined);
  expect((await client.query({ query: GET_XP_FLAGS })).data).toEqual({ showXpEnabledSearch: null });
  expect(requests).toEqual([]);
});

it('tells mounted readers of a change', async () => {
  const { result } = await renderHook(() => useQuery(GET_CONFIG).data, { wrapper });
  expect(result.current).toMatchObject({ isLoggedIn: true, searchRxXp: 'RN-New', favouriteDictionary: {} });
  await act(() => setFavouriteDictionary({ 7: true }));
  await waitFor(() => expect(result.current?.favouriteDictionary).toEqual({ 7: true }));
});
