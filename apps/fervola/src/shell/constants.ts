import { Dimensions, NativeModules, StatusBar } from 'react-native';
import { isAndroid, isIOS } from './platformFlags';

// Sizes, read once at the start

export const PLATFORM_OS = { IOS: 'ios', ANDROID: 'android' } as const;

export const { width: WINDOW_WIDTH, height: WINDOW_HEIGHT } = Dimensions.get('window');
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get('screen');
export const STATUSBAR_HEIGHT = isAndroid ? StatusBar.currentHeight : undefined;

export const DEFAULT_CARD_WIDTH = SCREEN_WIDTH - 32;
export const DEFAULT_WIDTH = WINDOW_WIDTH - 32;
export const DEFAULT_CONTAINER_MARGIN = 20;
export const MASTHEAD_HEIGHT = WINDOW_WIDTH / 1.37 + 55;
export const DEFAULT_ICON_HITSLOP_AREA = { top: 20, bottom: 20, left: 20, right: 20 } as const;

// App bar

export const APPBAR = {
  iosMarginTop: (NativeModules.StatusBarManager?.HEIGHT as number | undefined) ?? 0,
  androidMarginTop: STATUSBAR_HEIGHT ?? 0,
  iosHeight: 61,
  androidHeight: 56,
  rightIcon: 25,
} as const;

export const APP_BAR = {
  ...APPBAR,
  FILTER_BOX_HEIGHT: 65,
  COLLAPSED_HEIGHT: 56,
  EXPANDED_HEIGHT: 110,
} as const;

export const APPBAR_TOP = isIOS ? APP_BAR.iosMarginTop : APP_BAR.androidMarginTop;
export const APPBAR_MARGIN = APPBAR_TOP + (isIOS ? APPBAR.iosHeight : APPBAR.androidHeight);
export const STD_ICON_EDGE = 0.25 * APPBAR_MARGIN;
export const APPBAR_SPACING = 16;
export const APPBAR_TEXT_OVERFLOW_WIDTH = WINDOW_WIDTH - (STD_ICON_EDGE + 48);

// Tiles, carousels and lists

export const RX_TILE_SCALE = 0.9;
export const RX_TILE_ASPECT_RATIO = 2 / 3;
export const RX_TILE_V2_ASPECT_RATIO = 1.77;
export const STACKED_TILE_SCALE = 0.38;
export const TABLE_BOOKING_BANNER_HEIGHT = 250;
export const MAX_ZOOM_SCALE = 3;
export const DEFAULT_WINDOW_SIZE = 5;
export const DISABLE_SECONDARY_SHIMMER_HOME_WIDGET_COUNT = 5;
export const BANNER_SINGLE_DIGIT_INDEX_THRESHOLD = 9;
export const DEFAULT_DECELERATION_RATE = 0.9;
export const TOPICAL_BANNER_DECELERATION_RATE = 0.75;
export const ADS_BANNER_DECELERATION_RATE = 0.75;
export const DEFAULT_CONFIGS = { defaultScrollTimeout: 1500, defaultAutoScrollInstDuration: 500 } as const;
export const VIEWABILITY_CONFIG = {
  minimumViewTime: 300,
  viewAreaCoveragePercentThreshold: 100,
  waitForInteraction: true,
} as const;
export const FEATURED_WIDGET_TYPE = { COLLECTION_ADS: 'DISPLAY_TYPE_COLLECTIONS_ADS' } as const;
export const POSITION = {
  'LEFT-TOP': 'POSITION_TOP_LEFT',
  'LEFT-BOTTOM': 'POSITION_BOTTOM_LEFT',
  'RIGHT-TOP': 'POSITION_TOP_RIGHT',
  'RIGHT-BOTTOM': 'POSITION_BOTTOM_RIGHT',
} as const;
/** A label made of this text stands for an icon. */
export const LABEL_ICON_TEXT = '<icon>';
export const ButtonVariant = { DISABLED: 'disabled' } as const;
export const DEFAULT_DURATION = 900_000;

// Fonts

export const FONT_CONSTANTS = {
  BASIS_GROTESQUE_PRO_LIGHT: isAndroid ? 'Gilroy Regular' : 'GilroySemiBold-Regular',
  BASIS_GROTESQUE_PRO_REGULAR: isAndroid ? 'Gilroy Regular' : 'GilroyMedium-Regular',
  BASIS_GROTESQUE_PRO_BOLD: isAndroid ? 'Gilroy Bold' : 'GilroyBold-Regular',
  BASIS_GROTESQUE_PRO_BLACK: isAndroid ? 'Gilroy Black' : 'GilroyExtraBold-Regular',
  GILROY_MEDIUM: isAndroid ? 'Gilroy Medium' : 'GilroyMedium-Regular',
  SACRAMENTO: 'Sacramento',
  SACRAMENTO_REGULAR: 'Sacramento Regular',
  PROXIMA_NOVA_CONDENSED: 'ProximaNovaCond-Bold',
  PROXIMA_NOVA_CONDENSED_BLACK: 'ProximaNovaCond-Black',
  PROXIMA_NOVA_CONDENSED_NORMAL: 'Proxima Nova Condensed',
} as const;

// Deals and bookings

export const DealCategory = {
  BAU: 'Pre-Book',
  TOLQ: 'TOLQ',
  Reservation: 'RESERVATION',
  Default: 'Default',
  Events: 'EVENTS',
  PrimeSlot: 'PrimeSlot',
  PrePaidDeals: 'PREPAID_DEALS',
  Events_Post_Payment: 'EVENTS_POST_PAYMENT',
  Prepaid: 'Prebook-Prepaid',
  PreBook_PrePaid_Redeemed: 'PREBOOK_PREPAID_REDEEMED',
  PreBook_PrePaid_Redeem: 'Prebook_Prepaid_Redeem',
} as const;

export const DEAL_CATEGORY_SUB_PAGE = {
  RESERVATION: 'FERVOLA_RESERVATION',
  FERVOLA_COMBINED_DEALS: 'FERVOLA_COMBINED_DEALS',
  Default: '',
} as const;
export const DEAL_CATEGORY_SINGLE_SUB_PAGE = {
  RESERVATION: 'FERVOLA_RESERVATION_DATES_AND_SLOTS',
  Default: 'FERVOLA_DEAL_PURCHASE_DATES_AND_SLOTS',
} as const;
export const DEAL_PAGE_INITIAL_DEALS_COUNT = 5;
export const BOOKING_STATUS = {
  BOOKING_CONFIRMED: 'Confirmed',
  BOOKING_PENDING: 'Pending confirmation',
} as const;
export const TOLQ_BOOKING = 'tolq_booking';

// Orders, coupons, payments and tips

export const ORDER_TYPE = {
  FERVOLA: 'FERVOLA',
  DEAL_TICKET_PURCHASE: 'DEAL_TICKET_PURCHASE',
  DEAL_TICKET_PAYMENT: 'DEAL_TICKET_PAYMENT',
} as const;
export const OFFER_NAME = { REGULAR: 'Regular', OFFER_TOLQ: 'TOLQ' } as const;
export const COUPON_TYPE = { FLAT: 'FLAT', PERCENT: 'PERCENT', STORE_DISCOUNT: 'StoreDiscount' } as const;
/** The states of a deal's cart; the outcome of a call is the `API_STATUS` of enumerations. */
export const API_STATUS = { LOADING: 'loading', CREATE_ORDER_LOADING: 'createOrderLoading' } as const;
export const PAYMENT_CONSTANT = { PAYING: 'Paying', animation_duration: 500, currencies: ['₹'] } as const;
export const PAYMENT_HEADER_THEME = { LIGHT: 'light', DARK: 'dark' } as const;
export const CART_BILL_TIP_VALUES = [50, 80, 100, 'Other'] as const;
export const MINIMUM_BILLED_AMOUNT = 50;
export const MAXIMUM_BILLED_AMOUNT = 300_000;
export const BILLED_INPUT_CHARACTER_LIMIT = 7;
/** Kilometres. */
export const DEFAULT_LOCATION_THRESHOLD = 0.5;
export const RestaurantServiceabilityStatus = {
  SERVICEABLE: 'SERVICEABLE',
  UNSERVICEABLE: 'UNSERVICEABLE',
} as const;
export const CTA_TYPE = { EXTERNAL: 'EXTERNAL' } as const;

// Performance, load events and logging

export const PERFORMANCE_CONSTANT = {
  PAGE_LOAD: 'fv_page_load',
  API_CALL: 'fv_api_call',
  MERVAN_LAUNCH_TIME: 'fv_app_launch_time',
  CUSTOM_LOAD: 'fv_custom_load',
} as const;
export const CUSTOM_NR_EVENTS = {
  IMAGE_LOAD: 'loadEvent_imageLoad',
  IMAGE_LOAD_FAILED: 'loadEvent_imageLoadFailed',
  HOME_LOAD: 'loadEvent_homePage',
  PAY_MODAL_LOAD: 'loadEvent_payModal',
} as const;
export const NETWORK_CONSTANTS = {
  DEFAULT_STATUS_CODE: '-1',
  DEFAULT_GRAPHQL_ERROR: 'GRAPHQL_ERROR',
} as const;
export enum FREQUENCY_CAPPING_MODE {
  VIEW = 0,
  CLICK = 1,
}

// Links

export const MERVAN_PREFIX = 'dovezuzavozo://';
export const LINKING_CONFIG_URL = 'url';
export const HOMEPAGE_DEEPLINK = 'dovezuzavozo://home';
export const HOMEPAGE_DEEPLINK_RELOAD = 'dovezuzavozo://home?reloadHome=true';
export const PAY_BILL_NATIVE_DEEPLINK = 'dovezuzavozo://pay';
export const DEAL_DETAILS_DEEPLINK = 'dovezuzavozo://deal-detail/';
export const SEARCH_NATIVE_DEEPLINK = 'brenzo://explore?screenSource=fervola';
export const WEBVIEW_PATH = '/support/fervola-issues';
export const BASE_GOOGLE_MAPS_URL = 'http://maps.google.com/maps?q=';
export const BASE_GOOGLE_MAPS_DISTANCE_URL = 'https://www.google.com/maps/dir/?api=1&origin=';
export const LINKING_URL = {
  dovezuZavozoLocation: 'dovezuzavozo://changeLocation',
  dovezuZavozoPrefix: 'dovezuzavozo',
  dovezuZavozoLogin: 'dovezuzavozo://login',
  dovezuZavozoRDP: 'dovezuzavozo://details',
  resetNavigation: '/resetNavigation',
  tel: 'tel:',
  brenzoAccounts: 'brenzo://profile',
  goBack: 'dovezuzavozo://goBack',
  settleMyBill: 'dovezuzavozo://settleMyBill',
} as const;

// Host events, modes and experiments

export const NATIVE_EVENT_EMIT = {
  FERVOLA_ONRESUME_EVENT: 'FERVOLA_ONRESUME_EVENT',
  FERVOLA_ONBLUR_EVENT: 'FERVOLA_ONBLUR_EVENT',
  DEEPLINK_INFO_EVENT: 'DEEPLINK_INFO_EVENT',
  FERVOLA_BOTTOM_NAV_CLICK: 'FERVOLA_BOTTOM_NAV_CLICK',
} as const;
export const LITE_MODE_COUNTER = { MAX_VALUE: 1 } as const;
export const LITE_MODE_STATUS = { ON: 'on', OFF: 'off' } as const;
export const CONNECTION_QUALITY = { UNKNOWN: 'unknown', POOR: 'poor' } as const;
export const IS_ONBOARDING_ENABLED: boolean = false;
export const SEARCH_RX_XP = { RN_OLD: 'RN-Old', RN_NEW: 'RN-New', NATIVE_NEW: 'Native-New' } as const;
export const COMBINED_INVENTORY_MIGRATION_XP = {
  DEFAULT: 'Combined-Inv-RN-Default',
  NATIVE: 'Combined-Inv-N-Default',
  GUEST_COUNT: 'Combined-Inv-N-Min-GuestCount',
} as const;
export const STATUS_BAR_STYLE = {
  LIGHT_CONTENT: 'light-content',
  DARK_CONTENT: 'dark-content',
  DEFAULT: 'default',
} as const;
export const FETCH_POLICY = 'network-only';
export const NEXT_FETCH_POLICY = 'cache-first';

// Media

/** The media host of this build; `getMediaBaseUrl` gives the root of its paths. */
export const MEDIA_HOST = process.env.EXPO_PUBLIC_FERVOLA_MEDIA_BASE_URL ?? '';

/** A width belongs to the first bucket with `min` <= width < `max`. */
export const IMAGE_BUCKETS = [
  { range: { min: 0, max: 50 }, value: 50 },
  { range: { min: 50, max: 150 }, value: 100 },
  { range: { min: 150, max: 300 }, value: 300 },
  { range: { min: 300, max: 400 }, value: 400 },
  { range: { min: 400, max: 500 }, value: 500 },
  { range: { min: 500, max: 600 }, value: 600 },
  { range: { min: 600, max: 700 }, value: 700 },
] as const;
export const PIXEL_RATIO_BUCKETS = [
  { ratio: { min: 1, max: 1.5 }, value: 1.5 },
  { ratio: { min: 1.5, max: 2 }, value: 2 },
  { ratio: { min: 2, max: 3.5 }, value: 2.5 },
] as const;
export const iOS_CACHE = 'force-cache';

export const YELVO_LOGO_CLOUDINARY_URL = 'v1655812518/mervan_assets/Yelvo_logo.png';
export const ADD_TIP_HEADER_CLOUDINARY_URL = 'v1667544505/fervola/bottom_sheet_header.png';
export const ADD_TIP_LOGO_CLOUDINARY_URL = 'v1667544505/fervola/add_tip.png';
export const YELVO_WHITE_CLOUDINARY_URL = 'v1667544505/fervola/yelvo_white.png';
export const TOLQ_LOGO_SHADOW = 'v1677827156/fervola/tolq_shadow.png';
export const BRENZO_YELVO_LOGO = 'v1688139690/fervola/yelvo_fliptext_home.png';

const asset = (path: string) => `${MEDIA_HOST}/brenzo/${path}`;

export const CONFIG_ASSETS = {
  HEART_EYE_EMOJI: asset('image/upload/v1673351248/fervola/Emoji1.png'),
  SPECS_EYE_EMOJI: asset('image/upload/v1673351248/fervola/Emoji2.png'),
  ERROR_SEARCH_IMAGE: asset('image/upload/v1673351248/fervola/Frame.png'),
  MORE: asset('image/upload/v1673351248/fervola/More.png'),
  YELVO_BENEFIT_ARROW: asset('image/upload/v1673351248/fervola/Logo.png'),
  TOLQ_PAYMENT_SUCCESS_BG_GRADIENT: asset(
    'image/upload/v1674550886/fervola/payment_success_header_background.png',
  ),
  YELVO_BLACK_GRADIENT: asset('v1668402354/fervola/yelvo_black.png'),
  TOLQ_BLACK_GRADIENT: asset('image/upload/v1674776590/fervola/tolq_logo_grey.png'),
  TIP_HEADER_IMAGE: asset('image/upload/v1667544505/fervola/bottom_sheet_header.png'),
  RECENT_SEARCH: asset('image/upload/v1688965607/fervola/recent-search.png'),
  YELVO_LOGO_CLOUDINARY_URL: asset('image/upload/fervola/yelvo_cropped_latest.png'),
} as const;

export const SLOT_GROUP = {
  1: { title: 'Breakfast', icon: asset('image/upload/v1674467827/fervola/breakfast.svg') },
  2: { title: 'Lunch', icon: asset('image/upload/v1674467827/fervola/lunch.svg') },
  3: { title: 'Dinner', icon: asset('image/upload/v1674467827/fervola/dinner.svg') },
} as const;
