import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { DEFAULT_POSITION, logImpression } from '@fervola/shell/analytics/logging';
import { IMAGE_BANNER_CAROUSEL, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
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
  const position = getPosition(verticalPosition);
  useInitialLoad(isInViewport, () => {
    const first = columns[0]?.[0];
    if (widgetType) {
      logImpression(EVENTS.SERVER_NAMED(widgetType, impressionObjectValue), {
        screen: sourceScreen,
        position,
        context: IMAGE_BANNER_CAROUSEL,
      });
      logImpression(EVENTS.SERVER_NAMED(widgetType, first?.impressionObjectValue), {
        screen: sourceScreen,
        position: 1,
        context: `${IMAGE_BANNER_CAROUSEL},${first?.id ?? ''}`,
      });
    } else {
      const context = `${analyticsTitle} , ${first?.id ?? ''}`;
      logImpression(EVENTS.COLLECTION_VIEW, { screen: sourceScreen, position, context: analyticsTitle });
      logImpression(EVENTS.COLLECTION_ITEM_VIEW, { screen: sourceScreen, position: 1, context });
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is seen counts, not how it is drawn.
  useEffect(() => {
    if (!isInViewport) return;
    for (const card of viewable.flatMap(index => columns[index] ?? [])) {
      const at = getPosition(card.tileWidgetIndex);
      if (widgetType) {
        const event = EVENTS.SERVER_NAMED(widgetType, card.impressionObjectValue);
        logImpression(event, { screen: sourceScreen, position: at, context: card.id ?? undefined });
      } else if (isSponsored(place)) {
        logAd('view', card, at, place);
      } else {
        const context = convertJsonToString({ widget_title: analyticsTitle, collection_id: card.id });
        logImpression(EVENTS.COLLECTION_ITEM_VIEW, { screen: sourceScreen, position: at, context });
      }
    }
  }, [viewable, isInViewport]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each move of the list counts.
  useEffect(() => {
    if (sourceScreen !== LOG_SCREEN_NAME.RESTAURANT_DETAIL) return;
    const at = viewable[0] === undefined ? DEFAULT_POSITION : getPosition(viewable[0]);
    const context = restaurantContext(restaurantId, header?.title);
    logImpression(EVENTS.EVENT_SCROLL, { screen: sourceScreen, position: at });
    logImpression(EVENTS.EVENT_VIEW, { screen: sourceScreen, position: at });
    logImpression(EVENTS.EVENTDEAL_SCROLL, { screen: sourceScreen, position: at, context });
    logImpression(EVENTS.EVENTDEAL_WIDGET_VIEW, { screen: sourceScreen, position: at, context });
  }, [viewable]);
}
