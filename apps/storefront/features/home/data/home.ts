import { dataOf } from '@storefront/shell/api/dataOf';
import { HomeEndpoint, WidgetsPageEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { defineEndpoint, rewrite } from '@storefront/shell/dataCache/defineEndpoint';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import type { WidgetRecord } from '../widgets/widgetRecord';
import { readWidgets } from './readWidgets';

export type HomeFeed = {
  widgets: WidgetRecord[];
  bottomBarInfo?: { cartCountDisplayText?: string };
};

/** The data of a widget with cards, and of each further page. */
export type CardPage<Card = unknown> = { cards?: Card[]; metadata?: { nextPageCursor?: string } };

/** The shopper's location; empty when it is unknown. */
type Place = { lat?: string; lng?: string };
type HomeParams = Place & { visitedStoreIds: readonly string[] };
type PageParams = { widgetId: string; lastPageCursor?: string };

export async function fetchHomeInfo({ lat = '', lng = '', visitedStoreIds }: HomeParams): Promise<HomeFeed> {
  const response = await getApiClient().get<HomeFeed>({
    endpoint: HomeEndpoint,
    queryParams: { lat, lng, visited: visitedStoreIds.join(',') },
  });
  const home = dataOf(response, 'Could not fetch Home Info');
  return { ...home, widgets: withTrackWidget(readWidgets(home.widgets)) };
}

export async function fetchNextWidgetsPage({ widgetId, lastPageCursor }: PageParams): Promise<CardPage> {
  const response = await getApiClient().get<CardPage>({
    endpoint: fillEndpoint(WidgetsPageEndpoint, { widgetId }),
    queryParams: lastPageCursor ? { lastPageCursor } : undefined,
  });
  return dataOf(response, 'Could not fetch widgets');
}

export const fetchTrackWidgets = fetchNextWidgetsPage;

/** Only the stores that were opened last influence the feed. */
const MOST_VISITED = 6;

/** Each request also sends the stores that the shopper has opened. */
const fetchFeed = (place: Place | null) =>
  fetchHomeInfo({
    ...place,
    visitedStoreIds: RecentDorivTracker.getInstance().get().slice(0, MOST_VISITED),
  });

/** One feed for each location. */
export const DorivHome = defineEndpoint({
  name: 'DorivHome',
  key: (place: Place | null) => `home_${place?.lat || 0}_${place?.lng || 0}`,
  fetch: fetchFeed,
});

/** While there are none, the server sends an empty grid for them. */
const listsFavourites = ({ type, context }: WidgetRecord) =>
  type === 'FOLLOW_WIDGET' || context?.subType === 'FOLLOWED_DORIV';

/** Updates the followed stores in the feed. The rest stays as it is, with all pages that its grids have loaded. */
export const HomeFavourites = defineEndpoint({
  name: 'HomeFavourites',
  fetch: fetchFeed,
  rewrites: (latest, place) => [
    rewrite(
      DorivHome(place),
      home =>
        home && {
          ...home,
          widgets: home.widgets.map(widget =>
            listsFavourites(widget) ? (latest.widgets.find(listsFavourites) ?? widget) : widget,
          ),
        },
    ),
  ],
});

/**
 * The next cards of a grid, which are added to the feed once fetched. `lat` and `lng` are those of the feed.
 */
export const MoreWidgets = defineEndpoint({
  name: 'MoreWidgets',
  key: ({ widgetId }: Place & PageParams) => `widgets_${widgetId}`,
  fetch: fetchNextWidgetsPage,
  rewrites: (page, { widgetId, lastPageCursor, ...place }) => [
    rewrite(DorivHome(place), home =>
      withData(home, widgetId, 'GRID_WIDGET', (held: CardPage | undefined) => {
        // Another cursor means that the feed already holds this page, or has been replaced.
        if (held?.metadata?.nextPageCursor !== lastPageCursor) return held;
        const cards = [...(held?.cards ?? []), ...(page.cards ?? [])];
        return { ...held, ...page, cards, metadata: page.metadata };
      }),
    ),
  ],
});

/** The shopper's orders with their current state, which replace those in the feed. */
export const TrackOrderWidgets = defineEndpoint({
  name: 'TrackOrderWidgets',
  key: ({ widgetId }: Place & PageParams) => `widgets_${widgetId}`,
  fetch: fetchTrackWidgets,
  rewrites: (page, { widgetId, ...place }) => [
    rewrite(DorivHome(place), home =>
      withData(home, widgetId, 'TRACK_WIDGET', (held: CardPage | undefined) => ({
        ...held,
        ...page,
        cards: page.cards ?? [],
      })),
    ),
  ],
});

function withData(
  home: HomeFeed | undefined,
  widgetId: string,
  type: string,
  next: (held: CardPage | undefined) => CardPage | undefined,
): HomeFeed | undefined {
  if (!home) return;
  const widgets = withTrackWidget(home.widgets);
  const widget = widgets.find(({ id }) => id === widgetId);
  if (widget?.type !== type) return home;

  const data = next(widget.data as CardPage | undefined);
  return { ...home, widgets: widgets.map(other => (other === widget ? { ...widget, data } : other)) };
}

/** The shopper's recent orders come as a grid, and are drawn with their progress. */
export function withTrackWidget(widgets: WidgetRecord[]): WidgetRecord[] {
  const orders = widgets.find(({ context }) => context?.subType === 'RECENT_ORDERS');
  return widgets.map(widget => (widget === orders ? { ...widget, type: 'TRACK_WIDGET' } : widget));
}
