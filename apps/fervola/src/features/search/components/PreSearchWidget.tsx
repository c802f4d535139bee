import { ImageLayoutWidget } from '@fervola/features/home/ImageLayoutWidget';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { memo } from 'react';
import type { ListViewToken } from 'react-native';
import { searchIds } from '../logic/searchIds';
import { type LandingWidget, NearbyRestaurants } from './NearbyRestaurants';

type Props = { verticalPos: number; widget: LandingWidget };

/** One row of the landing; nothing for a kind that this version doesn't know. */
export const PreSearchWidget = memo(function PreSearchWidget({ verticalPos, widget }: Props) {
  switch (widget.__typename) {
    case WIDGET_TYPE.GridWidget_ImageInfoLayoutCard:
      return (
        <ImageLayoutWidget
          sourceScreen={LOG_SCREEN_NAME.SEARCH_LANDING}
          widgetVerticalPos={verticalPos}
          data={widget.data}
        />
      );
    case WIDGET_TYPE.GridWidget_NearByMervanYelvoRestaurants:
      return (
        <NearbyRestaurants
          widgetVerticalPos={verticalPos}
          title={widget.data?.header?.title ?? ''}
          data={widget.data?.restaurants}
          onNearbyViewableItemsChanged={tellScroll}
        />
      );
    default:
      return null;
  }
});

function tellScroll({ changed: [first] }: { changed: ListViewToken[] }) {
  if (!first) return;
  const context = convertJsonToString({ id: first.key, ...searchIds() });
  logImpression(EVENTS.SEARCH_NEARBY_RX_SCROLL, {
    screen: LOG_SCREEN_NAME.SEARCH_EXPLORATION,
    position: getPosition(first.index),
    context,
  });
}
