import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { HostProps, RequestHeaders } from '@fervola/shell/HostProps';
import { openLogin } from '@fervola/shell/host/hostBridge';
import { useLongAbsence } from '@fervola/shell/useLongAbsence';
import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { ApolloContext, dinerVariable, GUEST } from './ApolloContext';
import { favouriteDictionaryVariable, isLoggedInVariable } from './clientState';
import { createClient, STATE_CHANGING_OPERATIONS } from './createClient';
import { keepStorageFor } from './deviceStorage';
import { graphQLCache } from './graphQLCache';
import { forgetPayments } from './recentPayment';
import { asText, useInitialiseApp } from './useInitialiseApp';

type Props = Omit<HostProps, 'deeplinkInfo'> & {
  /** Sends the first request; resolves once it is on its way. */
  onStart?: (client: ApolloClient) => Promise<unknown>;
  children?: ReactNode;
};

const dinerOf = ({ token, userId }: RequestHeaders) => (token ? (userId ?? token) : GUEST);

/** Hosts also send numbers, which the phone's storage refuses. */
const asTexts = (headers: RequestHeaders): RequestHeaders =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, asText(value)]));

/** In lower case, as servers compare header names. */
const DINER_HEADERS = ['sid', 'tid', 'token', 'userid', 'username'];

/** The headers so far. When somebody else is here now, only those about the phone and the place are kept. */
function stillTrue(headers: RequestHeaders, next: RequestHeaders) {
  if (!('token' in next) || dinerOf(headers) === dinerOf(next)) return headers;
  const entries = Object.entries(headers);
  return Object.fromEntries(entries.filter(([name]) => !DINER_HEADERS.includes(name.toLowerCase())));
}

/** Clears what was fetched for the former diner, or stored by them on the phone. */
function welcome(headers: RequestHeaders) {
  keepStorageFor(headers.token ? headers.userId : GUEST);
  const known = dinerVariable();
  const isOther = known !== undefined && known !== dinerOf(headers);
  if (isOther) {
    graphQLCache.reset();
    favouriteDictionaryVariable({});
    forgetPayments();
  }
  return isOther;
}

function askAgain(client: ApolloClient) {
  for (const query of client.getObservableQueries()) {
    // The screen itself shows the failure of its query.
    if (!STATE_CHANGING_OPERATIONS.has(query.queryName)) query.refetch().catch(() => {});
  }
}

/**
 * Refreshes what the screens show by way of the cache, so that they keep it when no answer comes, such as a
 * ticket at the restaurant's door.
 */
function bringUpToDate(client: ApolloClient) {
  for (const observed of client.getObservableQueries()) {
    const { query, fetchPolicy } = observed.options;
    // State-changing operations use "no-cache", and must not be repeated.
    if (fetchPolicy === 'no-cache' || observed.getCurrentResult().loading) continue;
    client.query({ query, variables: observed.variables, fetchPolicy: 'network-only' }).catch(() => {});
  }
}

function startSession(brenzoHeaders: RequestHeaders, url?: string) {
  const hostHeaders = asTexts(brenzoHeaders);
  welcome(hostHeaders);
  dinerVariable(dinerOf(hostHeaders));
  const headers = new BehaviorSubject(hostHeaders);
  const client = createClient({ brenzoHeaders: headers, url });
  const isLoggedIn = () => Boolean(headers.value.token);

  function updateHeaders(extraHeaders: RequestHeaders, onLoggedIn?: () => void) {
    const extra = asTexts(extraHeaders);
    const next = { ...stillTrue(headers.value, extra), ...extra };
    const isOther = welcome(next);
    headers.next(next);
    dinerVariable(dinerOf(next));
    isLoggedInVariable(isLoggedIn());
    if (isOther) askAgain(client);
    if (isLoggedIn()) onLoggedIn?.();
  }

  const logIn = () => openLogin(updateHeaders);

  return { client, currentHeaders: () => headers.value, context: { updateHeaders, isLoggedIn, logIn } };
}

const LONGEST_HOLD = 50;

/** Gives the screens a GraphQL client whose requests carry the latest headers of the host or of a login. */
export function ApolloContextProvider({ onStart, children, brenzoHeaders, ...settings }: Props) {
  const [{ client, currentHeaders, context }] = useState(() =>
    startSession(brenzoHeaders ?? {}, settings.buildConfig?.mervanProxyUrl),
  );
  const { updateHeaders, isLoggedIn } = context;

  useInitialiseApp({ ...settings, updateHeaders, currentHeaders });
  useLongAbsence(() => bringUpToDate(client));
  useEffect(() => {
    isLoggedInVariable(isLoggedIn());
  }, [isLoggedIn]);

  // The screens start once the host's values can be read. Their code takes long to read on a phone, so the
  // first request leaves earlier, unless the host is slow to send the location.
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
