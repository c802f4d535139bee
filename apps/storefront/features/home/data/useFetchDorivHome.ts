import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { useCallback, useMemo } from 'react';
import { useLocationContext } from '../useLocationContext';
import { type HomeFeed, homeFor, withTrackWidget } from './home';

/** The feed for where the shopper is, and how to have it fetched anew; suspends meanwhile. */
export function useFetchDorivHome(): [home: HomeFeed, refresh: () => void] {
  const location = useLocationContext();
  const recentStoreIds = RecentDorivTracker.getInstance().get();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tracker's list is part of the resource
  const resource = useMemo(() => homeFor(location), [location, recentStoreIds]);
  const refresh = useCallback(() => invalidate(resource), [resource]);
  return [useData(resource), refresh];
}

/** The feed's widgets as they are drawn. */
export const useGetWidgets = ({ widgets }: HomeFeed) => useMemo(() => withTrackWidget(widgets), [widgets]);
