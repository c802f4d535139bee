import type { ChipTab } from '@fervola/components/ChipFilters';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { asAd, EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import type { LayoutHeader } from './layoutCard';
import { adText, type RestaurantInfo, type TileMedia, type TileOffers } from './restaurantTile';

type Words = string | null;

export enum StackedDisplayStyle {
  FULL_BLEED = 'FULL_BLEED',
  MINIATURE = 'MINIATURE',
}

type StackedInfo = RestaurantInfo & {
  mediaFiles?: readonly (TileMedia | null)[] | null;
  offerInfoV2?: TileOffers | null;
};
export type StackedRestaurant = { info?: StackedInfo | null; cta?: { link?: Words } | null };

export type StackedData = {
  header?: (LayoutHeader & { headerStyle?: object | null }) | null;
  widgetSeparatorConfig?: object | null;
  tabs?: readonly (ChipTab | null)[] | null;
  stackedWidgetInfo?:
    | readonly ({
        tabId?: Words;
        layout?: { displayStyle?: unknown; containerPaddingStyle?: object | null } | null;
        stackedDetails?: {
          fervolaRestaurants?: {
            restaurants?: readonly (StackedRestaurant | null)[] | null;
            collectionId?: Words;
          } | null;
        } | null;
        ctaDetail?: { textCta?: { link?: Words; background?: Words } | null } | null;
      } | null)[]
    | null;
};

/** A restaurant's place in the widget, for analytics. */
export type StackedPlace = {
  widgetName: string;
  selectedTab: string;
  defaultTab?: string;
  collectionId?: string;
  widgetVerticalPos: number;
};

const adOf = (info: RestaurantInfo, place: StackedPlace) =>
  adText(info, [
    {
      wn: place.widgetName,
      ovp: getPosition(place.widgetVerticalPos),
      collnm: place.selectedTab,
      collid: place.collectionId,
    },
  ]);

export function logStackedTileClick(
  screen: string,
  info: RestaurantInfo,
  index: number,
  place: StackedPlace,
) {
  const context = info.isPromoted
    ? adOf(info, place)
    : convertJsonToString({
        widget_name: place.widgetName,
        r_id: info.id ?? undefined,
        verticalPosition: place.widgetVerticalPos,
        collection_name: place.selectedTab,
        default_option: place.defaultTab,
        collection_id: place.collectionId,
      });
  const event = asAd(EVENTS.STACKED_TILE_CLICK, info.isPromoted);
  logClickEvent(event, { screen, position: getPosition(index), context });
}

/** Reports that another restaurant has become the first in its row. */
export function logStackedScroll(
  screen: string,
  info: RestaurantInfo | undefined,
  index: number | undefined,
  place: StackedPlace,
) {
  const context = convertJsonToString({
    widget_name: place.widgetName,
    restaurant_id: info?.id ?? undefined,
    verticalPosition: place.widgetVerticalPos,
    collection_name: place.selectedTab,
    default_option: place.defaultTab,
    collection_id: place.collectionId,
  });
  const position = getPosition(index);
  if (!info?.id || !index) logImpression(EVENTS.STACKED_VIEW_ALL_VIEW, { screen, position, context });
  else {
    const ofItem = info.isPromoted ? adOf(info, place) : context;
    const event = asAd(EVENTS.STACKED_ITEM_VIEW, info.isPromoted);
    logImpression(event, { screen, position, context: ofItem });
  }
  logImpression(EVENTS.STACKED_RESTAURANT_SCROLL, { screen, position, context });
}
