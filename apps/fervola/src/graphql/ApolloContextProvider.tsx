import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { HostProps, RequestHeaders } from '@fervola/shell/HostProps';
import { type ReactNode, useEffect, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { ApolloContext } from './ApolloContext';
import { setFavouriteDictionary, setIsLoggedIn } from './clientState';
import { createClient, STATE_CHANGING_OPERATIONS } from './createClient';
import { graphQLCache } from './graphQLCache';
import { forgetRecentPayment } from './recentPayment';
import { useInitialiseApp } from './useInitialiseApp';

type Props = Omit<HostProps, 'deeplinkInfo'> & { children?: ReactNode };

const dinerOf = ({ token, userId }: RequestHeaders) => (token ? (userId ?? token) : 'guest');

/** Whose answers the cache holds. It outlives the app's screen, which the host may open again for somebody else. */
let knownDiner: string | undefined;

/** Nothing that was fetched for one diner is shown to the next. */
function welcome(headers: RequestHeaders) {
  const diner = dinerOf(headers);
  const isOther = knownDiner !== undefined && knownDiner !== diner;
  knownDiner = diner;
  if (isOther) {
    graphQLCache.reset();
    setFavouriteDictionary({});
    forgetRecentPayment();
  }
  return isOther;
}

function askAgain(client: ApolloClient) {
  for (const query of client.getObservableQueries()) {
    // A screen shows the failure of its query by itself.
    if (!STATE_CHANGING_OPERATIONS.has(query.queryName)) query.refetch().catch(() => {});
  }
}

function startSession(hostHeaders: RequestHeaders, url?: string) {
  welcome(hostHeaders);
  const headers = new BehaviorSubject(hostHeaders);
  const client = createClient({ brenzoHeaders: headers, url });
  const isLoggedIn = () => Boolean(headers.value.token);

  function updateHeaders(extraHeaders: RequestHeaders, onLoggedIn?: () => void) {
    const next = { ...hostHeaders, ...extraHeaders };
    const isOther = welcome(next);
    headers.next(next);
    setIsLoggedIn(isLoggedIn());
    if (isOther) askAgain(client);
    if (isLoggedIn()) onLoggedIn?.();
  }

  return { client, currentHeaders: () => headers.value, context: { updateHeaders, isLoggedIn } };
}

/** Gives the screens a GraphQL client whose requests carry the headers that the host, or a login, gave last. */
export function ApolloContextProvider({ children, brenzoHeaders, ...settings }: Props) {
  const [{ client, currentHeaders, context }] = useState(() =>
    startSession(brenzoHeaders ?? {}, settings.buildConfig?.mervanProxyUrl),
  );
  const { updateHeaders, isLoggedIn } = context;

  useInitialiseApp({ ...settings, updateHeaders, defaultHeaders: brenzoHeaders, currentHeaders });
  useEffect(() => setIsLoggedIn(isLoggedIn()), [isLoggedIn]);

  return (
    <ApolloContext value={context}>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </ApolloContext>
  );
}
