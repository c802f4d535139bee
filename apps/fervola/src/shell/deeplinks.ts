import { AppRoutes } from './AppRoutes';

type ScreenDeeplink = {
  /** Path parts after the first name the screen's params. */
  deeplink: string;
  screen: string;
  /** The route that hosts the screen. */
  mainScreen?: string;
};

const { SearchMain, SearchLanding, SearchExploration } = AppRoutes.SearchScreens;
const { PaymentCart, PaymentSuccess, PayBillLanding } = AppRoutes.PaymentScreens;
const { Details, GalleryAndMenu, DealCatalog } = AppRoutes.DetailScreens;
const { DealSelection, EventSelection, DealCart } = AppRoutes.DealSelection;

/** First path part of a link → the screen that it opens. */
export const SCREEN_DEEPLINK: Record<string, ScreenDeeplink> = {
  onboarding: { deeplink: 'onboarding', screen: AppRoutes.OnboardingScreen.OnboardingMain },
  home: { deeplink: 'home', screen: AppRoutes.HomeScreens.HomeMain },
  details: { deeplink: 'details/:restaurantID/:isExpressPayment', screen: Details },
  pay: { deeplink: 'pay/:restaurantID/:totalBillAmount', screen: PaymentCart },
  gallery: { deeplink: 'gallery/:restaurantID/:viewMenu', screen: GalleryAndMenu },
  collectiondetails: {
    deeplink: 'collectiondetails/:collectionId',
    screen: AppRoutes.CollectionDetailScreens.CollectionDetailMain,
  },
  exploration: { deeplink: 'exploration/:type/:query', screen: SearchExploration, mainScreen: SearchMain },
  search: { deeplink: 'search/:source', screen: SearchLanding, mainScreen: SearchMain },
  paybilllanding: { deeplink: 'paybilllanding', screen: PayBillLanding },
  payment: { deeplink: 'payment/:orderId', screen: PaymentSuccess },
  explore: { deeplink: 'explore', screen: SearchMain },
  buydeal: {
    deeplink: 'buydeal?restaurantId=:restaurantID&ticketId=:ticketID&date=:date',
    screen: DealSelection,
  },
  events: {
    deeplink: 'events?restaurantId=:restaurantID&ticketId=:ticketID&dealCategory=:dealCategory',
    screen: EventSelection,
  },
  bookings: {
    deeplink: 'bookings?dealCategory=:dealCategory',
    screen: AppRoutes.BookingsListDetailScreen.BookingsListDetail,
  },
  'deal-detail': {
    deeplink: 'deal-detail/:orderId',
    screen: AppRoutes.BookedDealScreens.BookedDealDetail,
  },
  buydealreview: { deeplink: 'buydealreview/', screen: DealCart },
  dealcatalog: { deeplink: 'dealcatalog/:restaurantId', screen: DealCatalog },
  cart: {
    deeplink:
      'cart?restaurantID=:restaurantID&totalBillAmount=:totalBillAmount&cartType=:cartType&dealCategory=:dealCategory&ticketCtx=:ticketCtx',
    screen: PaymentCart,
  },
};

export type LinkParams = Record<string, string | undefined>;

type ParsedUrl = {
  screenName: string | undefined;
  subscreens: string[] | undefined;
  queryParams: LinkParams;
};

// A link names its screen from outside: "constructor" must find nothing.
export const screenDeeplinkOf = (screenName = '') =>
  Object.hasOwn(SCREEN_DEEPLINK, screenName) ? SCREEN_DEEPLINK[screenName] : undefined;

function readQuery(query: string): LinkParams {
  const pairs = query.split(query.includes('&') ? '&' : ',').map(piece => {
    const [key = '', ...rest] = piece.split('=');
    return [key, rest.length ? rest.join('=') : undefined] as const;
  });
  return Object.fromEntries(pairs.filter(([key]) => key));
}

/** Splits a link at its "/"; only the last part can have a query. Nothing is decoded. */
export function parseUrl(url: string): ParsedUrl {
  const colon = url.indexOf(':');
  if (colon < 0) return { screenName: undefined, subscreens: undefined, queryParams: {} };

  const parts = url.slice(colon + 1).split('/');
  const [lastPart = '', query] = (parts.pop() ?? '').split('?');
  parts.push(lastPart);
  return {
    screenName: parts[2]?.split('?')[0],
    subscreens: parts.slice(3),
    queryParams: query === undefined ? {} : readQuery(query),
  };
}

export function mapUrlProps(subscreens: string[] | undefined, screenKey: string | undefined): LinkParams {
  const names = screenDeeplinkOf(screenKey)?.deeplink.split('/').slice(1) ?? [];
  return Object.fromEntries(names.map((name, index) => [name.slice(1), subscreens?.[index]]));
}

export function getScreenNameAndProps(url?: string | null) {
  if (!url) return undefined;
  const { screenName, subscreens } = parseUrl(url);
  return { screenName, extraProps: mapUrlProps(subscreens, screenName) };
}

export function getIdFromLink(link?: string | null): string | null {
  return link?.match(/\d+/)?.[0] ?? null;
}

/** A link's query without the filters, which the screen keeps itself. */
export const withoutFilters = ({ isFiltered, tags, ...others }: LinkParams): LinkParams => ({
  ...others,
  ...(isFiltered === '' && { isFiltered }),
  ...(tags === '' && { tags }),
});

export const getMetaMap = (link?: string | null) => withoutFilters(link ? parseUrl(link).queryParams : {});
