import type { RequestHeaders } from '@fervola/shell/HostProps';
import { createContext } from 'react';

/** How a screen takes over the headers of a new login, and whether there is one. */
export const ApolloContext = createContext({
  updateHeaders(_extraHeaders: RequestHeaders, _onLoggedIn?: () => void) {},
  isLoggedIn: (): boolean => false,
});
