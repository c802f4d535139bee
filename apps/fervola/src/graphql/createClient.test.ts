import '@fervola/testing/host';

import { gql } from '@apollo/client';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import type { RequestHeaders } from '@fervola/shell/HostProps';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { host } from '@fervola/testing/host';
import { BehaviorSubject } from 'rxjs';
import { createClient } from './createClient';
import { graphQLCache } from './graphQLCache';

const client = () =>
  createClient({
    brenzoHeaders: new BehaviorSubject<RequestHeaders>({ token: 't', tid: undefined }),
    url: 'http://server/',
  });
const ask = (name: string) => client().query({ query: gql`query ${name} { ${name} { id } }` });

const good = { data: { deals: { __typename: 'Deals', id: 1 } } };
const bad = (...codes: unknown[]) => ({
  data: null,
  errors: codes.map(code => ({ message: 'no', extensions: { code, error: 'why' } })),
});

/** Answers the requests one after the other. */
const inTurn = (...answers: object[]) => {
  const left = [...answers];
  return () => left.shift() ?? {};
};

const errorsLogged = () => host.logAPIErrorPerfMonitor.mock.calls.map(([, ...event]) => event);
const loadsLogged = () => host.logAPILoadPerfMonitor.mock.calls.map(([, name]) => name);

beforeEach(async () => {
  jest.clearAllMocks();
  await graphQLCache.reset();
  AppGlobals.isFervolaLiteMode = false;
  AppGlobals.disabledNrEvents = [];
});

it('sends a reading operation once more after GraphQL errors, and logs those of the first answer', async () => {
  const requests = serveGraphQL({ deals: inTurn(bad(404, 0), good) });
  const { data } = await ask('deals');
  expect(data).toMatchObject(good.data);
  expect(requests).toHaveLength(2);
  expect(requests[0]?.headers).toMatchObject({ token: 't' });
  expect(requests[0]?.headers).not.toHaveProperty('tid');
  expect(errorsLogged()).toEqual([
    ['deals_query', '404'],
    ['deals_query', 'GRAPHQL_ERROR'],
  ]);
  expect(loadsLogged()).toEqual(['deals_query']);
});

it('gives the second answer to the caller, whatever it is', async () => {
  const requests = serveGraphQL({ deals: inTurn(bad('A'), bad('B')) });
  await expect(ask('deals')).rejects.toMatchObject({ errors: [{ extensions: { code: 'B' } }] });
  expect(requests).toHaveLength(2);
  expect(errorsLogged()).toEqual([['deals_query', 'A']]);
  expect(loadsLogged()).toEqual([]);
});

it('never sends an order twice', async () => {
  const requests = serveGraphQL({ createOrder: () => bad('A') });
  await expect(ask('createOrder')).rejects.toThrow();
  expect(requests).toHaveLength(1);
  expect(errorsLogged()).toEqual([['createOrder_query', 'A']]);
});

it('logs a failed response with its status, or as unknown, and lets it be', async () => {
  const requests = serveGraphQL({ deals: () => ({ status: 503 }) });
  await expect(ask('deals')).rejects.toThrow();
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  await expect(ask('deals')).rejects.toThrow();
  expect(requests).toHaveLength(1);
  expect(errorsLogged()).toEqual([
    ['deals_query', '503'],
    ['deals_query', '-1'],
  ]);
});

it('gives up on an answer that never comes', async () => {
  jest.useFakeTimers();
  serveGraphQL({ deals: () => new Promise(() => {}) });
  const answer = ask('deals').catch(({ name }) => name);
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  expect(await answer).toBe('TimeoutError');
  expect(errorsLogged()).toEqual([['deals_query', '-1']]);
});

it('tells lite-mode loads first, and nothing that the server has switched off', async () => {
  serveGraphQL({ deals: () => good });
  AppGlobals.isFervolaLiteMode = true;
  await ask('deals');
  expect(loadsLogged()).toEqual(['lite_mode_deals_query', 'deals_query']);

  await graphQLCache.reset();
  AppGlobals.disabledNrEvents = ['deals'];
  await ask('deals');
  expect(loadsLogged()).toHaveLength(2);
});

it('appends pages that were asked for by offset, over a first page that replaces all', async () => {
  const listing = gql`
    query homeListing($pageOffset: JSON, $latitude: Float) {
      homeListing(pageOffset: $pageOffset, latitude: $latitude) { data pageOffset }
    }
  `;
  serveGraphQL({
    homeListing: ({ variables }) => ({
      data: {
        homeListing: {
          __typename: 'Listing',
          data: [`${variables.latitude}/${variables.pageOffset}`],
          pageOffset: 'next',
        },
      },
    }),
  });
  const load = async (variables: object) => {
    const { data } = await client().query<{ homeListing: { data: string[] } }>({
      query: listing,
      variables,
      fetchPolicy: 'network-only',
    });
    return data?.homeListing.data;
  };
  await load({ pageOffset: null, latitude: 1 });
  expect(await load({ pageOffset: 'b', latitude: 1 })).toEqual(['1/null', '1/b']);
  expect(await load({ pageOffset: null, latitude: 2 })).toEqual(['2/null']);
});
