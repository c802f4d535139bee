import { appendValuesToAdContext } from '@fervola/shell/analytics/adContext';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';
import { getWidthHeightStyles, type ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';

type Text = string | null;
type Amount = number | null;
type Action = { link?: Text; text?: Text } | null;
type Insets = Partial<Record<'paddingTop' | 'paddingBottom' | 'paddingLeft' | 'paddingRight', Amount>> | null;

export type LayoutHeader = {
  title?: Text;
  subtitle?: Text;
  imageId?: Text;
  action?: Action;
  headerStyling?: { titleStyle?: unknown; titleFontName?: Text; showSeparator?: boolean | null } | null;
  headerStyle?: Insets;
  headerImageStyle?: ServerDimensions | null;
  flags?: {
    isAutoScrollEnabled?: boolean | null;
    autoScrollTimeoutDuration?: Amount;
    showCarouselIndicator?: boolean | null;
    snapToIntervalDiff?: Amount;
  } | null;
  adsData?: { campaignId?: Text; bidPrice?: Text } | null;
};

export type LayoutStyle = {
  backgroundType?: Text;
  backgroundProps?: unknown;
  imageContainerStyle?: { backgroundColor?: Text; [margin: string]: unknown } | null;
  containerPaddingStyle?: Insets;
  itemSpacing?: { marginLeft?: Amount; marginRight?: Amount } | null;
  lineSpacing?: Amount;
  borderRadius?: object | null;
  firstItemSpacing?: Amount;
  adsFirstItemSpacing?: Amount;
  lastItemSpacing?: Amount;
};

type Capping = { cappingEnabled?: boolean | null; cappingMode?: Amount } | null;

type ServerItem = {
  id?: Text;
  imageId?: Text;
  action?: Action;
  entityCountDescription?: Text;
  impressionObjectValue?: Text;
  clickObjectValue?: Text;
  entityType?: Text;
  entityId?: Text;
  frequencyCapping?: Capping;
  isMore?: boolean | null;
};

/** Pictures with links, in a grid. The server has one record for all its layouts. */
export type LayoutCard = {
  layout?: { rows?: Amount; columns?: Amount } | null;
  /** Draws a row of cards even for a single one. */
  showListView?: boolean | null;
  widgetName?: Text;
  impressionObjectValue?: Text;
  style?: ServerDimensions | null;
  header?: LayoutHeader | null;
  layoutStyle?: LayoutStyle | null;
  data?: readonly (ServerItem | null)[] | null;
};

export type LayoutItem = Omit<ServerItem, 'action'> & {
  actionCta?: Text;
  title?: Text;
  /** The tile's place in the whole grid. */
  tileWidgetIndex?: number;
};

export const readLayoutItems = (data: LayoutCard['data']): LayoutItem[] =>
  (data ?? []).flatMap(item => {
    if (!item) return [];
    const { action, ...others } = item;
    return [{ ...others, actionCta: action?.link, title: action?.text }];
  });

export const getStyles = (backendStyles?: ServerDimensions | null) =>
  getWidthHeightStyles({ width: 100, height: 100 }, backendStyles ?? {});

/** How a diner came to a collection. */
export type CollectionInfo = { sn?: string; w?: string; cid?: string | null; title?: string | null };
export type CollectionHeaderData = { collectionId?: Text; title?: Text };

/** Details of the collection page, for the cards on it. */
export type OnCollection = {
  collectionEntrySource?: CollectionInfo | null;
  collectionHeaderData?: CollectionHeaderData | null;
  collectionId?: string;
  layoutWidgetType?: string | null;
};

type AdItem = Pick<LayoutItem, 'id' | 'actionCta'>;
type AdPlace = OnCollection & {
  sourceScreen?: string;
  adsData?: LayoutHeader['adsData'];
  verticalPosition?: number;
};

export const isSponsored = ({ sourceScreen, layoutWidgetType }: AdPlace) =>
  sourceScreen === LOG_SCREEN_NAME.COLLECTION_DETAILS &&
  layoutWidgetType === WIDGET_TYPE.GridWidget_MediaInfoLayoutCard;

function adContextOf(item: AdItem, horizontalPosition: number, place: AdPlace) {
  const { collectionEntrySource: entry, collectionHeaderData: header, collectionId, adsData } = place;
  const pairs = {
    collid: entry?.cid ?? header?.collectionId,
    collnm: entry?.title ?? header?.title,
    ewn: entry?.w,
    subcollnm: header?.title,
    subcollid: collectionId,
    cid: adsData?.campaignId,
    bp: adsData?.bidPrice,
    mp: 'BRENZO_IN',
    bl: 'FERVOLA',
    ohp: horizontalPosition,
    cndid: item.id,
    url: item.actionCta,
    ovp: getPosition(place.verticalPosition),
  };
  const values = Object.entries(pairs).map(([keyName, value]) => ({ keyName, value }));
  return `cndid=${item.id ?? ''}${appendValuesToAdContext(values)}`;
}

/** A sponsored card came into sight, or was pressed. */
export function logAd(event: 'view' | 'click', item: AdItem, horizontalPosition: number, place: AdPlace) {
  const details = {
    screen: LOG_SCREEN_NAME.COLLECTION_DETAILS,
    position: getPosition(place.verticalPosition),
    context: adContextOf(item, horizontalPosition, place),
  };
  if (event === 'view') logImpression(EVENTS.AD_COLLECTION_ITEM_VIEW, details);
  else logClickEvent(EVENTS.AD_COLLECTION_ITEM_CLICK, details);
}

/** The context of events on a restaurant's own page. */
export const restaurantContext = (restaurantId?: string, title?: Text) =>
  convertJsonToString({ restaurant_id: restaurantId, title: title ?? undefined });
