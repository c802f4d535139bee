import { createContext } from '@storefront/shell/createContext';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { type ReactNode, use, useCallback, useMemo, useState } from 'react';
import { getInputStyles } from './getInputStyles';
import { useRecentDorivMigrationTooltipCounter } from './tooltipCounters';

type Nudge = {
  canShowNudge: boolean;
  onDismissNudge: (callback?: () => void) => void;
  getInputStyles: typeof getInputStyles;
};

const RecentDorivMigrationNudgeContext = createContext<Nudge>({
  canShowNudge: false,
  onDismissNudge: () => {},
  getInputStyles: () => undefined,
});

/** Tells shoppers who have visited stores where to find them now: behind the search. */
export const useRecentDorivMigrationNudgeContext = () => use(RecentDorivMigrationNudgeContext);

export function RecentDorivMigrationNudgeProvider({ children }: { children: ReactNode }) {
  const { isNudgeViewCountLegal } = useRecentDorivMigrationTooltipCounter();
  const [canShowNudge, setCanShowNudge] = useState(
    () => isNudgeViewCountLegal && RecentDorivTracker.getInstance().get().length > 0,
  );
  const onDismissNudge = useCallback((callback?: () => void) => {
    setCanShowNudge(false);
    callback?.();
  }, []);
  const nudge = useMemo(
    () => ({ canShowNudge, onDismissNudge, getInputStyles }),
    [canShowNudge, onDismissNudge],
  );
  return <RecentDorivMigrationNudgeContext value={nudge}>{children}</RecentDorivMigrationNudgeContext>;
}
