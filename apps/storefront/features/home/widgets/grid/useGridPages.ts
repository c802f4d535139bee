import { useLocationContext } from '@storefront/shell/address/LocationContext';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useState } from 'react';
import { MoreWidgets } from '../../data/home';
import type { WidgetRecord } from '../widgetRecord';
import type { CategoryCardRecord } from './CategoryCard';
import type { Grid } from './GridWidget';

/** Which cards of a grid show, and how it gets more of them. */
export function useGridPages({ id, data }: WidgetRecord<Grid>, cards: CategoryCardRecord[]) {
  const { lat = '', lng = '' } = useLocationContext() ?? {};
  const [showToast] = useToast();
  const [firstCount, setFirstCount] = useState(cards.length);
  // Followed stores may start out as none, which is nothing to fold to.
  if (!firstCount && cards.length) setFirstCount(cards.length);
  const [isFolded, setIsFolded] = useState(false);
  const cursor = data?.metadata?.nextPageCursor;
  /** The page lands in the feed's own record, and so in `cards`. */
  const [fetchPage, isLoading] = useRun(() =>
    fetchNow(MoreWidgets({ lat, lng, widgetId: id, lastPageCursor: cursor })).catch(error =>
      showToast(getErrorDescription(error) || GENERIC_ERROR_MESSAGE),
    ),
  );

  return {
    shown: isFolded ? cards.slice(0, firstCount) : cards,
    hasButton: Boolean(cursor) || cards.length > firstCount,
    canExpand: Boolean(cursor) || isFolded,
    isLoading,
    expand() {
      setIsFolded(false);
      if (cursor) fetchPage();
    },
    fold: () => setIsFolded(true),
  };
}
