import { createContext, useContext } from 'react';

export const APP_STATES = {
  ACTIVE: 'active',
  BACKGROUND: 'background',
  INACTIVE: 'inactive',
  UNKNOWN: 'unknown',
  EXTENSION: 'extension',
} as const;

type AppState = (typeof APP_STATES)[keyof typeof APP_STATES];

/** Where over-the-air updates hook in; without a provider nothing happens. */
export const QuillopContext = createContext({
  triggerRestartCheck() {},
  handleAppStateChange(_state: AppState) {},
});

export const useQuillop = () => useContext(QuillopContext);
