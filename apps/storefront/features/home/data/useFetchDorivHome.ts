import { useLocationContext } from '@storefront/shell/address/LocationContext';
import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { useCallback, useMemo } from 'react';
import { DorivHome, type HomeFeed, withTrackWidget } from './home';

/** The feed for the shopper's location, and a function that fetches it again; suspends meanwhile. */
export function useFetchDorivHome(): [home: HomeFeed, refresh: () => void] {
  const location = useLocationContext();
  const resource = useMemo(() => DorivHome(location), [location]);
  const refresh = useCallback(() => invalidate(resource), [resource]);
  return [useData(resource), refresh];
}

/** The feed's widgets as they are drawn. */
export const useGetWidgets = ({ widgets }: HomeFeed) => useMemo(() => withTrackWidget(widgets), [widgets]);
