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

/** The visible cards of a grid, and the function that loads more. */
export function useGridPages({ id, data }: WidgetRecord<Grid>, cards: CategoryCardRecord[]) {
  const { lat = '', lng = '' } = useLocationContext() ?? {};
  const [showToast] = useToast();
  const [firstCount, setFirstCount] = useState(cards.length);
  // The list of followed stores may be empty at first, and there is no folding to 0 cards.
  if (!firstCount && cards.length) setFirstCount(cards.length);
  const [isFolded, setIsFolded] = useState(false);
  const cursor = data?.metadata?.nextPageCursor;
  /** The page is added to the feed's record, and so to `cards`. */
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
