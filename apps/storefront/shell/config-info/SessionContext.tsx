import { platformOS } from '@platform/platformOS';
import { type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { createContext } from '../createContext';
import type { HostHeaders } from '../host/hostHeaders';
import { followSession } from '../shopperSession';
import { type ConfigInfo, getCachedConfigInfo, loadConfigInfoFromServer, readConfigInfo } from './configInfo';

type SessionValue = {
  /** Always false in the app; only a page rendered by a server starts with a session. */
  doesSessionExist: boolean;
  config: ConfigInfo | null;
  setConfigInfo: (config: ConfigInfo | null) => void;
};

const SessionContext = createContext<SessionValue>({
  doesSessionExist: false,
  config: null,
  setConfigInfo() {},
});

type Props = { headers: HostHeaders | null; children: ReactNode };

export function SessionContextProvider({ headers, children }: Props) {
  const [config, setConfigInfo] = useState(() => readConfigInfo(headers?.configInfo));
  const session = useMemo(() => ({ doesSessionExist: false, config, setConfigInfo }), [config]);

  useEffect(
    () =>
      followSession(() => {
        // By now the last shopper's config is cleared. A guest's is used until that of the new shopper has
        // loaded.
        setConfigInfo(getCachedConfigInfo());
        // A web page loads anew after a login.
        if (platformOS !== 'web') loadConfigInfoFromServer(setConfigInfo);
      }),
    [],
  );

  return <SessionContext.Provider value={session}>{children}</SessionContext.Provider>;
}

export const useGetSession = () => useContext(SessionContext);

export function useGetConfigInfo(): ConfigInfo | null {
  return useGetSession().config ?? getCachedConfigInfo();
}
