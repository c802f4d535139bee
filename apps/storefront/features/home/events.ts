const WIDGET = ['widgetId', 'widgetType', 'widgetName'] as const;
const ORDER = ['vendorId', 'orderStatus', 'orderId'] as const;

/** What the home tells analytics: an event's category, and after it the fields that its context may hold. */
export const HOME_EVENTS = {
  BACK: 'back-btn',
  ACCOUNT: 'header-account-btn',
  SEARCH_BAR: 'doriv-search-bar',
  UNLOCKED: ['unlocking_doriv', 'text'],
  UNLOCKED_CLOSE: 'close_the_lottie',
  UNLOCKED_ENTER: 'take_me_in_lottie',

  LISTED_WIDGET: ['collection-page-widget', 'widgetId', 'widgetType', 'storeDetails'],
  COLLECTION: 'rich-widget',
  COLLECTION_BRANDS: 'rich-widget-explore-brands-btn',
  SPOTLIGHT: 'spotlight-widget',
  SPOTLIGHT_CARD: 'spotlight-widget-store-card',
  SPOTLIGHT_SHOP_NOW: 'spotlight-widget-shop-now-btn',
  /** "video" or "image" follows, depending on the background. */
  MEDIA_CARD: (background: string) => `influencer-widget-${background}`,
  INTRODUCTION: 'doriv-onboarding-story-widget',
  CAROUSEL: 'carousel-widget',
  FOLLOWED: 'doriv-followed-widget',
  FOLLOWED_STORE: 'doriv-followed-widget-store-tile',
  EXPLORED: 'doriv-explored-widget',
  EXPLORED_STORE: 'doriv-explored-widget-store-tile',
  EXPLORED_SEE_ALL: 'doriv-explored-widget-see-all-stores-btn',
  GRID: 'category-widget',
  GRID_CARD: ['grid-widget-tile', 'position', ...WIDGET, 'vendorId', 'recentVisit'],
  SEE_MORE: ['see-more', ...WIDGET],
  SEE_LESS: ['see-less', ...WIDGET],
  NO_FOLLOWED_STORE: ['favourite_the_sellers_you_love', ...WIDGET],
  TRACK_ORDER: ['track_recent_orders', 'position', ...WIDGET, ...ORDER, 'isDownloadCTA', 'meetJoinPresent'],
  TRACK_DOWNLOAD: ['download_order_information', ...ORDER],
  TRACK_JOIN_MEET: ['recent-order-join-meet', ...ORDER, 'position', ...WIDGET],
  SELL: 'sell-on-kivos-widget',
  REFERRAL: ['refer_widget', ...WIDGET],
  REFERRAL_SELL: 'start_selling_on_doriv',
  REFERRAL_BUTTON: 'refer-store-widget-refer-store-btn',
  REFERRAL_SHARE: 'refer_someone_to_sell_on_doriv',
} as const;
