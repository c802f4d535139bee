import { openRestaurant } from '@fervola/features/restaurant/data/glimpsedRestaurants';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { appendValuesToAdContext, getCommonAdAnalyticsData } from '@fervola/shell/analytics/adContext';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { asAd, EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { pictureOf } from '@fervola/shell/utilities/pictureOf';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CollectionHeaderData, CollectionInfo } from './layoutCard';

type Words = string | null;
type Colours = {
  bgColour?: Words;
  textColour?: Words;
  gradientStyle?: { colours?: readonly Words[] | null } | null;
};

type Logo = {
  text?: Words;
  logo?: Words;
  logoUrl?: Words;
  yelvoLogoStyle?: { imageStyle?: unknown; customStyles?: unknown } | null;
};
export type Availability = {
  label?: Words;
  icon?: Words;
  color?: Words;
  isActive?: boolean | null;
};
export type OfferLine = { header?: Words; offerLogo?: Logo | null; availabilityInfo?: Availability | null };

/** Offers in the first layout. */
export type TileOffers = {
  yelvoExclusive?: object | null;
  vendorOffer?: OfferLine | null;
  extraOffer?: OfferLine | null;
  customerOffer?:
    | (OfferLine & { additionalOffer?: Words; otherOfferLogo?: { text?: Words; logo?: Words } | null })
    | null;
  otherOffers?: {
    header?: Words;
    dpGradientUrl?: Words;
    logo?: {
      logo?: Words;
      logoStyle?: { imageStyle?: object | null; containerStyle?: unknown } | null;
    } | null;
    offers?: readonly (OfferLine | null)[] | null;
  } | null;
};

type StripOffer = { title?: Words; subtitle?: Words; subtext?: Words; style?: Colours | null };
/** Offers in the second layout. */
export type OfferInfoV3 = {
  vendorOffer?: StripOffer | null;
  paymentOffer?: StripOffer | null;
  couponOffer?: StripOffer | null;
  offerLogo?: { logo?: Words } | null;
};
export type Highlight = { title?: Words; logo?: { logo?: Words } | null; style?: Colours | null };

export type RestaurantInfo = {
  id?: Words;
  name?: Words;
  locality?: Words;
  distance?: Words;
  cuisines?: readonly Words[] | null;
  costForTwo?: Words;
  rating?: { value?: Words } | null;
  vegClassifier?: unknown;
  locationInfo?: { distanceString?: Words; formattedAddress?: Words } | null;
  vendorHighlights?: readonly (Highlight | null)[] | null;
  offerInfoV3?: OfferInfoV3 | null;
  isPromoted?: boolean | null;
  tag?: {
    label?: Words;
    trackingId?: Words;
    position?: { x?: number | null; y?: number | null } | null;
    textStyle?: { variant?: Words; color?: Words } | null;
    containerStyle?: unknown;
    customTextStyle?: unknown;
  } | null;
  adAnalyticsObj?: object | null;
  isFavourite?: boolean | null;
  acceleratedTag?: Words;
  acceleratedTagStyle?: { backgroundColor?: Words; titleColor?: Words } | null;
  serviceability?: { statusMessage?: Words } | null;
  mediaStyle?: { aspectRatio?: number | null } | null;
  ribbon?: readonly ({ text?: Words; textColour?: Words; style?: Colours | null } | null)[] | null;
};

export type TileMedia = { type?: Words; url?: Words; placeholder?: { url?: Words } | null };

export type RestaurantTileProps = {
  info: RestaurantInfo;
  mediaArr?: readonly (TileMedia | null)[] | null;
  offers?: TileOffers | null;
  ctaLink?: Words;
  /** The tile's width as a share of the width between the page's margins. */
  scale?: number;
  /** The tile stands in a row of tiles, and shows its first picture only. */
  isHorizontal?: boolean;
  imageAspectRatio?: number;
  containerStyle?: StyleProp<ViewStyle>;
  detailsContainerStyle?: StyleProp<ViewStyle>;
  offerContainerStyle?: StyleProp<ViewStyle>;
  handlePress?: () => void;
  viewState?: string;
  rxAutoScrollEnabled?: boolean | null;
  sourceScreen?: string;
  /** The tile stands in a carousel of the home. */
  homeNearByWidget?: boolean;
  type?: string;
  clickedIndex?: number;
  indexOfRxInListing?: number | null;
  /** The restaurant whose page shows the tile. */
  restaurantId?: string;
  analyticsContext?: string;
  widgetVerticalPos?: number;
  collectionId?: string;
  collectionHeaderData?: CollectionHeaderData | null;
  collectionEntrySource?: CollectionInfo | null;
  requestId?: string;
  rId?: string;
  query?: string;
  searchKeyword?: string;
  searchEntityType?: string;
  testID?: string;
  title?: string;
};

const { FV_HOME, SEARCH_EXPLORATION, COLLECTION_DETAILS, RESTAURANT_DETAIL } = LOG_SCREEN_NAME;

/** A promoted restaurant's context: its tracking id, then the pairs. */
export const adText = (info: RestaurantInfo, pairs: Record<string, unknown>[]) =>
  `${info.tag?.trackingId ?? ''}${appendValuesToAdContext(
    pairs
      .flatMap(pair => Object.entries(pair))
      .map(([keyName, value]) => ({ keyName, value: value as string })),
  )}`;

const commonContext = ({ adAnalyticsObj, tag, id }: RestaurantInfo) =>
  getCommonAdAnalyticsData(adAnalyticsObj, tag?.trackingId, id);

/** Opens the restaurant, and reports the press once. */
export function pressTile(props: RestaurantTileProps, isSecondLayout: boolean) {
  props.handlePress?.();
  const { name, locality } = props.info;
  openRestaurant(props.ctaLink, { name, locality, picture: pictureOf(props.mediaArr) });

  const { info, sourceScreen, clickedIndex, type, homeNearByWidget, analyticsContext: wt } = props;
  const globalSearchId = AppGlobals.globalSearchTrackingId;
  const fervolaSearchId = AppGlobals.fervolaSearchTrackingId;
  const position = getPosition(clickedIndex);

  if (type === 'similar-restros') {
    const { requestId, rId } = props;
    const context = {
      ...commonContext(info),
      wt,
      requestId,
      rId,
      similar_rid: info.id,
      globalSearchId,
      fervolaSearchId,
    };
    logClickEvent(EVENTS.SIMILAR_RESTROS_CLICK, {
      screen: SEARCH_EXPLORATION,
      position,
      context: convertJsonToString(context),
    });
  } else if (homeNearByWidget) {
    const event = asAd(EVENTS.COLLECTION_WIDGET_CLICK, info.isPromoted);
    logClickEvent(event, { screen: FV_HOME, position, context: widgetContext(props) });
  } else if (sourceScreen === RESTAURANT_DETAIL) {
    const { title, restaurantId } = props;
    const isTitled = isSecondLayout && title;
    const event = isTitled ? EVENTS.TITLED_SIMILAR_RESTROS(title, 'click') : EVENTS.SIMILAR_RESTROS_CLICK;
    const context = isSecondLayout
      ? convertJsonToString({ restaurantId, similarRestaurantId: info.id })
      : restaurantId;
    logClickEvent(event, { screen: sourceScreen, position, context });
  } else {
    logClickEvent(asAd(EVENTS.RESTRO_TILE_CLICK, info.isPromoted), {
      screen: sourceScreen,
      position: props.indexOfRxInListing ?? undefined,
      context: listingContext(props),
    });
  }
}

function widgetContext(props: RestaurantTileProps) {
  const { info, sourceScreen, analyticsContext: wt, widgetVerticalPos, collectionHeaderData: header } = props;
  const isOnCollection = sourceScreen === COLLECTION_DETAILS;
  if (info.isPromoted) {
    const collection = isOnCollection ? [{ collid: header?.collectionId }] : [];
    return adText(info, [...collection, { ovp: widgetVerticalPos, wt, cndid: info.id ?? props.rId }]);
  }
  return convertJsonToString({
    ...commonContext(info),
    wt,
    verticalPosition: widgetVerticalPos,
    ...(isOnCollection && {
      collection_id: header?.collectionId,
      collection_name: header?.title,
      entry_source: props.collectionEntrySource ?? {},
    }),
  });
}

function listingContext(props: RestaurantTileProps) {
  const { info, sourceScreen, widgetVerticalPos, requestId, collectionId } = props;
  const { collectionHeaderData: header, collectionEntrySource: entry } = props;
  const isOnCollection = sourceScreen === COLLECTION_DETAILS;
  const globalSearchId = AppGlobals.globalSearchTrackingId;
  if (info.isPromoted) {
    const place = { ovp: widgetVerticalPos, gsid: globalSearchId, cndid: info.id ?? props.rId };
    const collection = {
      collid: entry?.cid ?? header?.collectionId,
      collnm: entry?.title ?? header?.title,
      ewn: entry?.w,
      subcollnm: header?.title,
      subcollid: collectionId,
      ovp: widgetVerticalPos,
    };
    return adText(info, isOnCollection ? [place, collection] : [place]);
  }
  return convertJsonToString({
    ...commonContext(info),
    requestId,
    globalSearchId,
    fervolaSearchId: AppGlobals.fervolaSearchTrackingId,
    verticalPosition: widgetVerticalPos,
    ...(isOnCollection && {
      collection_id: collectionId,
      collection_name: header?.title,
      entry_source: entry ?? {},
    }),
    ...(sourceScreen === SEARCH_EXPLORATION && {
      entity_type: props.searchEntityType,
      searchedValue: props.searchKeyword,
      query: props.query,
    }),
  });
}

/** Reports that the diner scrolled through a restaurant's pictures. */
export function logTileScrollImpression(
  sourceScreen: string | undefined,
  mediaIndex: number,
  info: RestaurantInfo,
  collectionHeaderData?: CollectionHeaderData | null,
  collectionEntrySource?: CollectionInfo | null,
) {
  const analyticsContextObj = {
    ...commonContext(info),
    ...(sourceScreen === COLLECTION_DETAILS && {
      collection_id: collectionHeaderData?.collectionId,
      collection_name: collectionHeaderData?.title,
      entry_source: collectionEntrySource,
    }),
  };
  const globalSearchID = AppGlobals.globalSearchTrackingId;
  const context = { analyticsContextObj, globalSearchID, ovp: AppGlobals.restroListWidgetPosition };
  logImpression(EVENTS.RESTRO_TILE_SCROLL, {
    screen: sourceScreen,
    position: getPosition(mediaIndex),
    context: convertJsonToString(context),
  });
}
