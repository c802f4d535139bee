import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useMemo, useState } from 'react';
import { appNudgeClosedForSession } from './appNudgeClosed';

type AppNudge = {
  isClosed: boolean;
  onClose: () => void;
  timebasedTooltipsCountInSession: Readonly<Record<string, number>>;
  onCloseChatIconTooltip: (tooltip: string, count: number) => void;
};

/** The hints that the shopper has seen since the storefront was opened; empty outside of the provider. */
export const AppNudgeContext = createContext<AppNudge | undefined>(undefined);

export function AppNudgeContextProvider({ children }: { children: ReactNode }) {
  const [wasClosed, setWasClosed] = useState(false);
  const [counts, setCounts] = useState<AppNudge['timebasedTooltipsCountInSession']>({});
  const [operations] = useState(() => ({
    onClose: () => setWasClosed(true),
    onCloseChatIconTooltip: (tooltip: string, count: number) =>
      setCounts(held => ({ ...held, [tooltip]: count })),
  }));
  const value = useMemo(
    () => ({
      // A getter, as opening the session storage is slow in a browser.
      get isClosed() {
        return wasClosed || appNudgeClosedForSession();
      },
      timebasedTooltipsCountInSession: counts,
      ...operations,
    }),
    [wasClosed, counts, operations],
  );
  return <AppNudgeContext value={value}>{children}</AppNudgeContext>;
}
