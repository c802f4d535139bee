/** What the search tells analytics: an event's category, and after it the fields that its context may hold. */
export const SEARCH_EVENTS = {
  SEARCH: ['search-store', 'searchQuery'],
  FOUND: ['search-recommendations', 'succesfulSearchFlag', 'storeList'],
  RESULT: ['search-result-item', 'parentQueryKeyword', 'id', 'badges', 'hPos', 'vPos'],
  NOTHING_FOUND: 'results-not-found',
  FAQS: 'search-faqs-btn',
  REFER: 'refer-searched-store',
  VIEW_TOGGLE: 'product-view-toggle',
  RESULTS_TAB: ['results-tab', 'queryKeyword'],
} as const;
