import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { DEFAULT_POSITION, logImpression } from '@fervola/shell/analytics/logging';
import {
  IMAGE_BANNER_CAROUSEL,
  LOG_OBJECT_NAME,
  LOG_OBJECT_VALUE,
  LOG_SCREEN_NAME,
} from '@fervola/shell/analytics/vocabulary';
import { useEffect } from 'react';
import { isSponsored, logAd, restaurantContext } from '../../logic/layoutCard';
import type { CollectionListProps } from './CollectionListCarousel';
import { useInitialLoad } from './useInitialLoad';

/**
 * Reports the widget and its cards to analytics as they come into sight; `viewable` are its columns in view.
 */
export function useCollectionImpressions(
  props: CollectionListProps,
  analyticsTitle: string,
  viewable: readonly number[],
) {
  const { childrenData: columns, sourceScreen, verticalPosition, header, widgetType, restaurantId } = props;
  const { isInViewport = false, impressionObjectValue } = props;
  const place = { ...props, adsData: header?.adsData };
  const { COLLECTION_LIST, EVENTS_BANNER, EVENTDEAL_WIDGET } = LOG_OBJECT_NAME;
  const position = getPosition(verticalPosition);
  useInitialLoad(isInViewport, () => {
    const first = columns[0]?.[0];
    if (widgetType) {
      const context = `${IMAGE_BANNER_CAROUSEL},${first?.id ?? ''}`;
      logImpression(sourceScreen, widgetType, impressionObjectValue, position, IMAGE_BANNER_CAROUSEL);
      logImpression(sourceScreen, widgetType, first?.impressionObjectValue, 1, context);
    } else {
      const { COLLECTION_VIEW, COLLECTION_ITEM_VIEW } = LOG_OBJECT_VALUE;
      const context = `${analyticsTitle} , ${first?.id ?? ''}`;
      logImpression(sourceScreen, COLLECTION_LIST, COLLECTION_VIEW, position, analyticsTitle);
      logImpression(sourceScreen, COLLECTION_LIST, COLLECTION_ITEM_VIEW, 1, context);
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is seen counts, not how it is drawn.
  useEffect(() => {
    if (!isInViewport) return;
    for (const card of viewable.flatMap(index => columns[index] ?? [])) {
      const at = getPosition(card.tileWidgetIndex);
      if (widgetType) {
        logImpression(sourceScreen, widgetType, card.impressionObjectValue, at, card.id ?? undefined);
      } else if (isSponsored(place)) {
        logAd('view', card, at, place);
      } else {
        const context = convertJsonToString({ widget_title: analyticsTitle, collection_id: card.id });
        logImpression(sourceScreen, COLLECTION_LIST, LOG_OBJECT_VALUE.COLLECTION_ITEM_VIEW, at, context);
      }
    }
  }, [viewable, isInViewport]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each move of the list counts.
  useEffect(() => {
    if (sourceScreen !== LOG_SCREEN_NAME.RESTAURANT_DETAIL) return;
    const at = viewable[0] === undefined ? DEFAULT_POSITION : getPosition(viewable[0]);
    const context = restaurantContext(restaurantId, header?.title);
    const { EVENT_SCROLL, EVENT_VIEW, EVENTDEAL_SCROLL, EVENTDEAL_WIDGET_VIEW } = LOG_OBJECT_VALUE;
    logImpression(sourceScreen, EVENTS_BANNER, EVENT_SCROLL, at);
    logImpression(sourceScreen, EVENTS_BANNER, EVENT_VIEW, at);
    logImpression(sourceScreen, EVENTDEAL_WIDGET, EVENTDEAL_SCROLL, at, context);
    logImpression(sourceScreen, EVENTDEAL_WIDGET, EVENTDEAL_WIDGET_VIEW, at, context);
  }, [viewable]);
}
