import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { useCallback, useMemo } from 'react';
import { useLocationContext } from '../useLocationContext';
import { DorivHome, type HomeFeed, withTrackWidget } from './home';

/** Only the stores opened last shape the feed. */
const MOST_VISITED = 6;

/** The feed for where the shopper is, and how to have it fetched anew; suspends meanwhile. */
export function useFetchDorivHome(): [home: HomeFeed, refresh: () => void] {
  const { lat = '', lng = '' } = useLocationContext() ?? {};
  const recentStoreIds = RecentDorivTracker.getInstance().get();
  const resource = useMemo(
    () => DorivHome({ lat, lng, visitedStoreIds: recentStoreIds.slice(0, MOST_VISITED) }),
    [lat, lng, recentStoreIds],
  );
  const refresh = useCallback(() => invalidate(resource), [resource]);
  return [useData(resource), refresh];
}

/** The feed's widgets as they are drawn. */
export const useGetWidgets = ({ widgets }: HomeFeed) => useMemo(() => withTrackWidget(widgets), [widgets]);
