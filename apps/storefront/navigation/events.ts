/** What navigation tells analytics: an event's category, and after it the fields that its context may hold. */
export const NAVIGATION_EVENTS = {
  /** With the campaign and the place in the link's query. */
  APP_LAUNCH: [
    'app-launch',
    'utm_source',
    'utm_medium',
    'utm_campaign',
    'utm_content',
    'utm_term',
    'utm_id',
    'source',
    'ref',
    'q',
    'initialPath',
    'storyId',
    'viewType',
    'variantId',
    'cartId',
  ],
  STORE_VIEW: 'store-view',
  MAIN_TABS: 'doriv-bottom-bar',
  MAIN_TAB: (tab: string) => [`bottom-bar-${tab}`, 'unreadChats', 'unorderedCarts'] as const,
  STORE_TABS: 'bottom-bar',
  STORE_TAB: (tab: string) => `bottom-bar-${tab}-icon`,
} as const;
