/** Beginnings of the names under which the host times a start and the loading of a page. */
export const APP_LOAD_EVENT_NAME = 'doriv_consumer_launch';
export const PAGE_LOAD_EVENT_NAME = 'doriv_consumer_page_load';
export const SCREEN_NAME = { HOME: 'home' } as const;

export const getHomePageLoadEventName = () => `${PAGE_LOAD_EVENT_NAME}_${SCREEN_NAME.HOME.toLowerCase()}`;
