import { useScreen } from '@platform/useIsInFront';
import { useLocationContext } from '@storefront/shell/address/LocationContext';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { fetchData, invalidate } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useCallback, useMemo } from 'react';
import { DorivHome, type HomeFeed, withTrackWidget } from './home';

/** The feed for the shopper's location, and a function that fetches it again; suspends meanwhile. */
export function useFetchDorivHome(): [home: HomeFeed, refresh: () => void] {
  const location = useLocationContext();
  const resource = useMemo(() => DorivHome(location), [location]);
  const [showToast] = useToast();
  const { isInFront } = useScreen();
  const refresh = useCallback(() => {
    invalidate(resource);
    // The old feed is shown again then.
    fetchData(resource).catch(error => {
      if (isInFront()) showToast(getErrorDescription(error) || GENERIC_ERROR_MESSAGE);
    });
  }, [resource, showToast, isInFront]);
  return [useData(resource), refresh];
}

/** The feed's widgets as they are drawn. */
export const useGetWidgets = ({ widgets }: HomeFeed) => useMemo(() => withTrackWidget(widgets), [widgets]);
