import { ApolloProvider } from '@apollo/client/react';
import type { HostProps, RequestHeaders } from '@fervola/shell/HostProps';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ApolloContext } from './ApolloContext';
import { setFavouriteDictionary, setIsLoggedIn } from './clientState';
import { createClient } from './createClient';
import { graphQLCache } from './graphQLCache';
import { forgetRecentPayment } from './recentPayment';
import { useInitialiseApp } from './useInitialiseApp';

type Props = Omit<HostProps, 'deeplinkInfo'> & { children?: ReactNode };

const startSession = (headers: RequestHeaders, url?: string) => ({
  headers,
  client: createClient({ brenzoHeaders: headers, url }),
});

/** Nothing that was fetched for one user is shown to the next. */
function forgetUser({ client }: ReturnType<typeof startSession>) {
  client.stop();
  graphQLCache.reset({ discardWatches: true });
  setFavouriteDictionary({});
  forgetRecentPayment();
}

/** Gives the screens a GraphQL client that carries the host's headers, and a new one when these change. */
export function ApolloContextProvider({ children, brenzoHeaders, ...settings }: Props) {
  const [host] = useState({ headers: brenzoHeaders ?? {}, url: settings.buildConfig?.mervanProxyUrl });
  const [session, setSession] = useState(() => startSession(host.headers, host.url));
  // Asked for before the next drawing, too.
  const latest = useRef(session);

  const currentHeaders = () => latest.current.headers;
  const isLoggedIn = () => Boolean(currentHeaders().token);

  function updateHeaders(extraHeaders: RequestHeaders, onLoggedIn?: () => void) {
    const former = latest.current;
    const next = startSession({ ...host.headers, ...extraHeaders }, host.url);
    if (former.headers.userId && former.headers.userId !== next.headers.userId) forgetUser(former);
    // A screen that asks again before it is drawn anew still holds the former client.
    former.client.setLink(next.client.link);
    latest.current = next;
    setSession(next);
    if (next.headers.token) onLoggedIn?.();
  }

  useInitialiseApp({ ...settings, updateHeaders, defaultHeaders: brenzoHeaders, currentHeaders });
  useEffect(() => setIsLoggedIn(Boolean(session.headers.token)), [session]);

  return (
    <ApolloContext value={{ updateHeaders, isLoggedIn }}>
      <ApolloProvider client={session.client}>{children}</ApolloProvider>
    </ApolloContext>
  );
}
