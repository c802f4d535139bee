import { makeVar } from '@apollo/client';
import type { RequestHeaders } from '@fervola/shell/HostProps';
import { createContext } from 'react';

/**
 * Whose answers the cache holds: it outlives the app's screen, which the host may open again for somebody else. Changes
 * once the requests are that diner's.
 */
export const dinerVariable = makeVar<string | undefined>(undefined);

export const GUEST = 'guest';

/** How a screen takes over the headers of a new login, and whether there is one. */
export const ApolloContext = createContext({
  updateHeaders(_extraHeaders: RequestHeaders, _onLoggedIn?: () => void) {},
  isLoggedIn: (): boolean => false,
});
