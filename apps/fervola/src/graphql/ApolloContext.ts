import { makeVar } from '@apollo/client';
import type { RequestHeaders } from '@fervola/shell/HostProps';
import { createContext } from 'react';

/**
 * The diner whose answers the cache holds, which outlives the app's screen: the host may open it again for
 * somebody else. Changes once requests carry the new diner's headers.
 */
export const dinerVariable = makeVar<string | undefined>(undefined);

export const GUEST = 'guest';

/**
 * Gives screens a way to take over a login's headers, and says whether a diner is logged in. `logIn` leads to
 * the host's login; after it the client asks again for what the screens show.
 */
export const ApolloContext = createContext({
  updateHeaders(_extraHeaders: RequestHeaders, _onLoggedIn?: () => void) {},
  isLoggedIn: (): boolean => false,
  logIn() {},
});
