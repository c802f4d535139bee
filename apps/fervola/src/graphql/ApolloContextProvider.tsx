import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { HostProps, RequestHeaders } from '@fervola/shell/HostProps';
import { useLongAbsence } from '@fervola/shell/useLongAbsence';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { ApolloContext, dinerVariable, GUEST } from './ApolloContext';
import { setFavouriteDictionary, setIsLoggedIn } from './clientState';
import { createClient, STATE_CHANGING_OPERATIONS } from './createClient';
import { keepStorageFor } from './deviceStorage';
import { graphQLCache } from './graphQLCache';
import { forgetPayments } from './recentPayment';
import { useInitialiseApp } from './useInitialiseApp';

type Props = Omit<HostProps, 'deeplinkInfo'> & {
  /** Asks the first question; resolves once that is on its way. */
  onStart?: (client: ApolloClient) => Promise<unknown>;
  children?: ReactNode;
};

const dinerOf = ({ token, userId }: RequestHeaders) => (token ? (userId ?? token) : GUEST);

/** As a server reads them: in small letters. */
const DINER_HEADERS = ['sid', 'tid', 'token', 'userid', 'username'];

/** The host's headers of the start; when they name a diner who has left, only what is true of the phone. */
function stillTrue(hostHeaders: RequestHeaders, next: RequestHeaders) {
  const former = dinerOf(hostHeaders);
  if (!('token' in next) || former === GUEST || former === dinerOf(next)) return hostHeaders;
  const entries = Object.entries(hostHeaders);
  return Object.fromEntries(entries.filter(([name]) => !DINER_HEADERS.includes(name.toLowerCase())));
}

/** Nothing that was fetched for one diner, or that one has left on the phone, is shown to the next. */
function welcome(headers: RequestHeaders) {
  keepStorageFor(headers.token ? headers.userId : GUEST);
  const known = dinerVariable();
  const isOther = known !== undefined && known !== dinerOf(headers);
  if (isOther) {
    graphQLCache.reset();
    setFavouriteDictionary({});
    forgetPayments();
  }
  return isOther;
}

function askAgain(client: ApolloClient) {
  for (const query of client.getObservableQueries()) {
    // A screen shows the failure of its query by itself.
    if (!STATE_CHANGING_OPERATIONS.has(query.queryName)) query.refetch().catch(() => {});
  }
}

/** By way of the cache: without an answer a screen keeps what it shows, as a booking at the restaurant's door. */
function bringUpToDate(client: ApolloClient) {
  for (const observed of client.getObservableQueries()) {
    const { query, fetchPolicy } = observed.options;
    // What changes something on the server is never in the cache.
    if (fetchPolicy === 'no-cache' || observed.getCurrentResult().loading) continue;
    client.query({ query, variables: observed.variables, fetchPolicy: 'network-only' }).catch(() => {});
  }
}

function startSession(hostHeaders: RequestHeaders, url?: string) {
  welcome(hostHeaders);
  dinerVariable(dinerOf(hostHeaders));
  const headers = new BehaviorSubject(hostHeaders);
  const client = createClient({ brenzoHeaders: headers, url });
  const isLoggedIn = () => Boolean(headers.value.token);

  function updateHeaders(extraHeaders: RequestHeaders, onLoggedIn?: () => void) {
    const next = { ...stillTrue(hostHeaders, extraHeaders), ...extraHeaders };
    const isOther = welcome(next);
    headers.next(next);
    dinerVariable(dinerOf(next));
    setIsLoggedIn(isLoggedIn());
    if (isOther) askAgain(client);
    if (isLoggedIn()) onLoggedIn?.();
  }

  return { client, currentHeaders: () => headers.value, context: { updateHeaders, isLoggedIn } };
}

const LONGEST_HOLD = 50;

/** Gives the screens a GraphQL client whose requests carry the headers that the host, or a login, gave last. */
export function ApolloContextProvider({ onStart, children, brenzoHeaders, ...settings }: Props) {
  const [{ client, currentHeaders, context }] = useState(() =>
    startSession(brenzoHeaders ?? {}, settings.buildConfig?.mervanProxyUrl),
  );
  const { updateHeaders, isLoggedIn } = context;

  useInitialiseApp({ ...settings, updateHeaders, defaultHeaders: brenzoHeaders, currentHeaders });
  useLongAbsence(() => bringUpToDate(client));
  useEffect(() => setIsLoggedIn(isLoggedIn()), [isLoggedIn]);

  // The screens come once they can read what the host said. Their code takes long to read on a phone, so the first
  // question leaves before, unless the host is slow to tell the place.
  const [isStarted, setIsStarted] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useLayoutEffect(() => {
    const start = () => setIsStarted(true);
    if (!onStart) return start();
    const timer = setTimeout(start, LONGEST_HOLD);
    onStart(client).then(start);
    return () => clearTimeout(timer);
  }, []);

  return (
    <ApolloContext value={context}>
      <ApolloProvider client={client}>{isStarted && children}</ApolloProvider>
    </ApolloContext>
  );
}
