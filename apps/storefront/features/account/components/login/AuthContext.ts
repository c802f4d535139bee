import { createContext } from '@storefront/shell/createContext';

/** Where the login shows, for its screens. */
export const AuthContext = createContext({
  /** Closes the login. */
  exit() {},
  fullscreen: false,
});
