import { useShowCounter } from '@storefront/navigation/nudges/useShowCounter';

const LIMIT = 3;

function useNudgeCounter(key: string) {
  const [isNudgeViewCountLegal, incrementCounter] = useShowCounter(key, LIMIT);
  return { isNudgeViewCountLegal, incrementCounter };
}

export const useRecentDorivMigrationTooltipCounter = () => useNudgeCounter('recent_doriv_migration_tooltip');
export const useActiveOrderTooltipCounter = () => useNudgeCounter('active_order_tooltip_counter');
