/** The server's names of the widgets that fill the screens. */
export const WIDGET_TYPE = {
  PaymentOffersInfo: 'PaymentOffersInfo',
  CatalogListing: 'CatalogListing',
  SEARCHBAR: 'SearchBar',
  LocationHeader: 'LocationHeader',
  GridWidget_ImageInfoLayoutCard: 'GridWidget_ImageInfoLayoutCard',
  GridWidget_NearByMervanYelvoRestaurants: 'GridWidget_NearByMervanYelvoRestaurants',
  GridWidget_TextBoxV2: 'GridWidget_TextBoxV2',
  MervanYelvoRestaurant: 'MervanYelvoRestaurant',
  GridWidget: 'GridWidget',
  MediaCard: 'MediaCard',
  MervanYelvoRestaurantShortInfo: 'MervanYelvoRestaurantShortInfo',
  RestaurantShortInfo: 'RestaurantShortInfo',
  TextChart: 'TextChart',
  TextBanner: 'TextBanner',
  DealsTextBanner: 'DealsTextBanner',
  TimingLocationMenuDetail: 'TimingLocationMenuDetail',
  RestaurantHighlights: 'RestaurantHighlights',
  GridWidget_SimilarMervanYelvoRestaurants: 'GridWidget_SimilarMervanYelvoRestaurants',
  GridWidget_MervanYelvoRestaurants: 'GridWidget_MervanYelvoRestaurants',
  ExplorationHeaderTitle: 'HeaderTitle',
  MenuMedia: 'MenuMedia',
  GalleryMedia: 'GalleryMedia',
  RDPCta: 'RDPCta',
  FervolaOffersInfo: 'FervolaOffersInfo',
  RESTAURANT_COUNT: 'Fervola_RestaurantCount',
  FILTERS: 'FilterCard',
  RESTAURANT_LISTING: 'RestaurantCard',
  InlineViewFilterSortWidget: 'InlineViewFilterSortWidget',
  CollectionMasthead: 'CollectionMasthead',
  SearchSimilarRestaurants: 'SearchSimilarRestaurants',
  MastHeadWidget: 'MastHeadWidget',
  YelvoBenefitWidget: 'YelvoBenefitWidget',
  DiscountWidget: 'DiscountWidget',
  BillDetailWidget: 'BillDetailWidget',
  Media: 'Media',
  Action: 'Action',
  GridWidget_MxNFlipTextCardInfo: 'GridWidget_MxNFlipTextCardInfo',
  UlmarSavingsWidget: 'UlmarSavingsWidget',
  SuccessHeaderWidget: 'SuccessHeaderWidget',
  SuccessCenterWidget: 'SuccessCenterAreaWidget',
  YelvoBenefitBillDetailWidget: 'YelvoBenefitBillDetailWidget',
  SuccessStickyFooterWidget: 'SuccessStickyFooterWidget',
  OnBoardingAction: 'OnBoardingAction',
  DealBookedSuccessBanner: 'DealBookedSuccessBanner',
  ActionItem: 'ActionItem',
  TicketDetail: 'TicketDetail',
  BuyDealWidget: 'BuyDealWidget',
  ActionWidget: 'ActionWidget',
  BookingDealInfo: 'BookingDealInfo',
  PaybillAction: 'PaybillAction',
  TicketListingInfo: 'TicketListingInfo',
  TicketDetailInfo: 'TicketDetailInfo',
  DealNote: 'DealNote',
  DealsInfo: 'DealsInfo',
  DealBillDetails: 'DealBillDetails',
  BillDetails: 'BillDetails',
  GridWidget_FeaturedFervolaRestaurants: 'GridWidget_FeaturedFervolaRestaurants',
  CartCalloutWidget: 'CartCalloutWidget',
  PaymentCallout: 'PaymentCallout',
  GridWidget_MediaInfoLayoutCard: 'GridWidget_MediaInfoLayoutCard',
  GridWidget_VurodInfoLayoutCard: 'GridWidget_VurodInfoLayoutCard',
  SavingInfoWidget: 'SavingInfoWidget',
  TicketHeaderInfo: 'TicketHeaderInfo',
  EventMedia: 'EventMedia',
  TicketListingEvents: 'TicketListingEvents',
  StackedWidget: 'StackedWidget',
  MervanYelvoRestaurantTicketInfo: 'MervanYelvoRestaurantTicketInfo',
  TextBannerWidget: 'TextBannerWidget',
  FervolaTicketHeaderInfo: 'FervolaTicketHeaderInfo',
  FervolaRestaurantDeal: 'FervolaRestaurantDeal',
  DealCartReviewHeader: 'DealCartReviewHeader',
  TextBannerV2: 'TextBannerV2',
  CombinedTicketListingInfo: 'CombinedTicketListingInfo',
  YelvoPlanAddedWidget: 'YelvoPlanAddedWidget',
} as const;

export const ONBOARDING_TYPE = {
  ACTION: 'Action',
  RICH_TEXT: 'RichText',
  MEDIA: 'Media',
} as const;

export const FILTER_SELECTION = {
  SINGLE_SELECT: 'SELECT_TYPE_SINGLESELECT',
  MULTIPLE_SELECT: 'SELECT_TYPE_MULTISELECT',
} as const;

export const SEARCH_SOURCE = {
  PAYMENT: 'PAYMENT',
  LISTING: 'LISTING',
} as const;

export const CARD_TYPE = {
  COLLECTION_HEADER: 'COLLECTION_IMAGE',
  FILTERS: 'filters',
  RESTAURANT: 'restaurant',
  MESSAGE_CARD: 'messageCard',
} as const;

export const SCREENS = {
  HOME_SCREEN: 'HomeScreen',
  SEARCH_SCREEN: 'SearchScreen',
  COLLECTION_DETAILS_SCREEN: 'CollectionDetailsScreen',
  DEAL_SUCCESS_ANIMATION: 'DealSuccessAnimation',
  PAYMENT_SUCCESS_ANIMATION: 'PaymentSuccessAnimation',
  DEAL_CART: 'DealCart',
} as const;

export const ONBOARDING_SCREEN_STATUS = {
  LOADING: 'loading',
  SHOW: 'show',
  HIDE: 'hide',
} as const;

export const VIDEO_MODE = {
  COVER: 'cover',
  CONTAIN: 'contain',
} as const;

export const IMAGE_VIEWER_STATUS = {
  LOADING: 'loading',
  SUCCESS: 'success',
  FAIL: 'fail',
} as const;

export const MEDIA_TYPE = {
  VIDEO: 'VIDEO',
  IMAGE: 'IMAGE',
} as const;

export const HEADER_TITLE_TYPE = {
  SEARCH_RESTAURANTS: 'SEARCH_RESTAURANTS',
  LISTING: 'LISTING',
  SEARCH_CUISINE: 'SEARCH_CUISINE',
} as const;

export const IOS_GPS_PERMISSION = {
  GRANTED: 'granted',
  DENIED: 'denied',
  DISABLED: 'disabled',
} as const;

export enum API_STATUS {
  FAILURE = 0,
  SUCCESS = 1,
}

export const SORT_FILTER_CONSTANTS = {
  CUISINE: 'Cuisine',
  POPULAR_LOCATION: 'Popular Location',
} as const;

export const SEARCH_RESULT_TYPE = {
  RESTAURANT: 'Restaurant',
  CUISINE: 'Cuisine',
  AMBIENCE_TAGS: 'Ambience_Tags',
  LOCATION: 'Location',
  RESTAURANTTYPE_TYPE: 'Restaurant_Category',
  RESTAURANTCATEGORY_TYPE_UI: 'Restaurant Type',
  AMBIENCE_TAGS_UI: 'Amenities',
} as const;

export const COLOR_SCHEME = {
  DARK: 'dark',
  LIGHT: 'light',
} as const;

export const BRENZO_USER_TYPE = {
  YELVO_USER: 'ULMAR',
  WAS_YELVO_USER: 'WAS_ULMAR',
  NON_YELVO_USER: 'NON_ULMAR',
} as const;

export const ASSET_TYPE = {
  IMAGE: 'image',
  VIDEO: 'video',
} as const;

export const TOUCH_TYPE = {
  LEFT: 'left',
  RIGHT: 'right',
  CENTER: 'center',
} as const;

export const DRAG_SCROLL_TYPE = {
  START: 'start',
  END: 'end',
} as const;

/** The kinds of offer card. */
export const OfferTypes = {
  vendorOffer: 'vendorOffer',
  extraBenefit: 'extraBenefit',
  extraBenefitCoupon: 'extraBenefitCoupon',
  customerOffers: 'customerOffers',
} as const;
export type OfferType = (typeof OfferTypes)[keyof typeof OfferTypes];

/** The layouts of an offer card. */
export const GenericOfferTypes = {
  plainOffer: 'plainOffer',
  gradientOffer: 'gradientOffer',
  carouselOffers: 'carouselOffers',
} as const;
