/** Events of the sheets over a store. */
export const OVERLAY_EVENTS = {
  DOWNLOAD_APP: 'download-app-btn',
  REFER: 'refer-kivos',
  SAVE_WEBSITE_POP_UP: ['save-website-pop-up', 'storeId'],
  SAVE_WEBSITE_POP_UP_CANCEL: ['save-website-pop-up-cancel', 'storeId'],
  KIVO_SITE_FAV_POP_UP: ['kivo-site-favourite-pop-up', 'storeId'],
  SHOW_SITE_INSIDE_BRENZO: ['show-me-the-site-inside-Brenzo', 'storeId'],
} as const;
