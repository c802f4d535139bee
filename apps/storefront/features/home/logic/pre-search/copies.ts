export const PSP_COPIES = {
  SEARCH_INPUT_MARQUEE_FALLBACK: 'Enter the exact brand name here',
  RECENT_DORIV_WIDGET_CTA_FALLBACK: 'See all',
  KEYWORDS_WIDGET: {
    ANALYTICS: {
      TRENDING: { CATEGORY: 'trending-searches-widget' },
      PAST: { CATEGORY: 'recent-searches-widget' },
    },
  },
  CAROUSEL_WIDGET_V2: {
    ANALYTICS: {
      SEE_ALL: { CATEGORY: 'carousel-widget-v2-see-all-stores-btn' },
      CARD: { CATEGORY: 'carousel-widget-v2' },
    },
  },
};
