import { createContext } from '@storefront/shell/createContext';

/** What the login's screens know of the place they are shown in. */
export const AuthContext = createContext({
  /** Ends the login. */
  exit() {},
  fullscreen: false,
});
