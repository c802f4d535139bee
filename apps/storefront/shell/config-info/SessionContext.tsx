import { platformOS } from '@platform/platformOS';
import { type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { createContext } from '../createContext';
import type { HostHeaders } from '../host/hostHeaders';
import { followSession } from '../shopperSession';
import { type ConfigInfo, getCachedConfigInfo, loadConfigInfoFromServer, readConfigInfo } from './configInfo';

type SessionValue = {
  /** Only a page that the server has drawn begins with a session. */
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
        // What a shopper had is forgotten by now; a guest's serves until the new one comes.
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
