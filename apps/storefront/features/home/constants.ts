/** The height of the profile chip in the tabs' header. */
export const HEADER_CHIP_HEIGHT = 36;

export const MASTHEAD_IMAGE_ID = 'doriv/consumer_hp_masthead';

/** Milliseconds between two scroll events of the home's list. */
export const SCROLL_EVENT_THROTTLE = 16;

/** The number of rows that fill a phone's window; the others are drawn once these can be seen. */
export const FIRST_ROWS = 3;
