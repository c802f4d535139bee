/** The height of the header over the store front, and the scroll distance over which it turns solid. */
export const HEADER_HEIGHT = 64;
export const NAV_BAR_HEIGHT_DEFAULT = 50;
export const DESCRIPTION_MAX_LENGTH = 70;
export const MIN_PRODUCTS_FOR_REC = 4;

/**
 * When the chat's tip shows, in milliseconds, and how often. Shared by the store front and the product page.
 */
export const TOOLTIP_DEFAULT_VALUE = {
  KEY: 'chat-icon-tooltip',
  VALUE: false,
  START_TIME: 2000,
  DISMISS_AFTER: 8000,
  LIFETIME_DISPLAY_COUNT: 3,
  SESSION_DISPLAY_COUNT: 1,
};

/** The icons of store links without a logo, by type. */
export const TYPE_ICON_MAP: Readonly<Record<string, string>> = {
  YOUTUBE: 'Youtube',
  WHATSAPP: 'WhatsappNew',
  CALENDAR: 'CalendarNew',
  INSTAGRAM: 'Instagram',
  FORM: 'GoogleForms',
};
