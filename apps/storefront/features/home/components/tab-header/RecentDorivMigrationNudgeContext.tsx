import { platformOS } from '@platform/platformOS';
import { shadow } from '@storefront/design/theme/shadow';
import { createContext } from '@storefront/shell/createContext';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { type ReactNode, use, useCallback, useMemo, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { useRecentDorivMigrationTooltipCounter } from './tooltipCounters';

/** The parts of a search box that a nudge can highlight. */
const SearchStyleType = { ROOT_CONTAINER: 'ROOT_CONTAINER', INPUT: 'INPUT' } as const;

type Highlight = { canShowNudge?: boolean; type?: keyof typeof SearchStyleType; color?: string };

/** Makes the search box glow while a nudge points at it. */
function getInputStyles({ canShowNudge, type, color }: Highlight): ViewStyle | undefined {
  if (!canShowNudge || !type || !color) return;
  const glow: ViewStyle =
    platformOS === 'ios'
      ? { shadowColor: color, shadowOpacity: 0.1, shadowRadius: 12, borderRadius: 12 }
      : shadow(6, undefined, color);
  return type === 'ROOT_CONTAINER' ? glow : { ...glow, borderColor: color };
}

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

/** Tells shoppers who have visited stores where to find them now: in the search. */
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
