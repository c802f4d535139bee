import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { HostHeaders } from '../host/hostHeaders';
import { type ConfigInfo, getCachedConfigInfo, readConfigInfo } from './configInfo';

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
  return <SessionContext.Provider value={session}>{children}</SessionContext.Provider>;
}

export const useGetSession = () => useContext(SessionContext);

export function useGetConfigInfo(): ConfigInfo | null {
  return useGetSession().config ?? getCachedConfigInfo();
}
