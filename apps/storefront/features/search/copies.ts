export const PSP_COPIES = { SEARCH_INPUT_MARQUEE_FALLBACK: 'Enter the exact brand name here' };

export const SEARCH_COPIES = {
  BACK: 'Back',
  HEADLINE: 'Think someone you know might be on ',
  DORIV: 'Doriv',
  HEADLINE_END: '? Search now to find out',
  SHOWING: 'Showing results',
  VISIT: 'Visit Site',
  DID_NOT_FIND: (type?: string) =>
    `Didn't find the ${type === 'BRAND' ? 'store' : 'product'} you're looking for?`,
  REFER: 'Refer Doriv',
};

/** {0} is the searched text. */
export const EMPTY_STATES = {
  STORE: {
    imageId: 'doriv/store_search_empty',
    title: 'Uh-oh! {0} is not on Doriv yet.',
    subTitle: 'Make sure there is no typo in your search',
  },
};

export const getEmptyStateMetaData = (type: keyof typeof EMPTY_STATES) => EMPTY_STATES[type];

export const CATALOG_COPIES = {
  SEARCH: (storeName: string) => `Search ${storeName}`,
  CLEAR: 'Clear Search',
  NO_MATCH: 'No match found for ',
  STILL_LOOKING: 'Still looking for this item?\nChat with the seller',
  CHAT: 'Chat',
  SHARE: 'Share',
};
