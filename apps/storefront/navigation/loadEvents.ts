/** The beginnings of the names under which the host measures starts and page loads. */
export const APP_LOAD_EVENT_NAME = 'doriv_consumer_launch';
export const PAGE_LOAD_EVENT_NAME = 'doriv_consumer_page_load';
export const SCREEN_NAME = { HOME: 'home' } as const;

export const getHomePageLoadEventName = () => `${PAGE_LOAD_EVENT_NAME}_${SCREEN_NAME.HOME.toLowerCase()}`;
