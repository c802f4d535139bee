import { createContext, type ReactNode, useMemo, useState } from 'react';
import { appNudgeClosedForSession } from './appNudgeClosed';

type AppNudge = {
  isClosed: boolean;
  onClose: () => void;
  timebasedTooltipsCountInSession: Readonly<Record<string, number>>;
  onCloseChatIconTooltip: (tooltip: string, count: number) => void;
};

/** What the shopper has been shown since the storefront was opened; nothing outside its provider. */
export const AppNudgeContext = createContext<AppNudge | undefined>(undefined);

export function AppNudgeContextProvider({ children }: { children: ReactNode }) {
  const [isClosed, setIsClosed] = useState(appNudgeClosedForSession);
  const [counts, setCounts] = useState<AppNudge['timebasedTooltipsCountInSession']>({});
  const [operations] = useState(() => ({
    onClose: () => setIsClosed(true),
    onCloseChatIconTooltip: (tooltip: string, count: number) =>
      setCounts(held => ({ ...held, [tooltip]: count })),
  }));
  const value = useMemo(
    () => ({ isClosed, timebasedTooltipsCountInSession: counts, ...operations }),
    [isClosed, counts, operations],
  );
  return <AppNudgeContext value={value}>{children}</AppNudgeContext>;
}
