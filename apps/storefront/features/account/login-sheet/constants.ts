import { TERMS_AND_CONDITIONS_URL } from '@storefront/shell/constants/addresses';

export const PHONE_NUMBER_LENGTH = 10;
export const OTP_LENGTH = 6;
/** Seconds before another code may be asked for. */
export const OTP_RESENT_TIME_IN_SECS = 30;

/** Media id. */
export const BRENZO_ICON = '/static-assets/brenzo-icon';
export const MAX_BOTTOM_SHEET_HEIGHT = 600;
export const LOADER_TIME = 1000;
export const LOADER_IMAGE_DIMENSIONS = { width: 263, height: 160 };
export const GLOBAL_DUMMY_INPUT_ID = 'global-dummy-input';
/** Matches every run of blanks inside a name. */
export const NAME_REGEX = /\s{2,}/g;
export const GRADIENT = { COLORS: ['rgba(255, 238, 229, 1)', 'rgba(255, 238, 229, 0)'] } as const;

export const DEFAULT_VALUE = {
  BRENZO_ICON_SIZE: 18,
  CROSS_ICON_SIZE: 24,
  OTP_BOX_SIZE: 50,
  OTP_FONT_SIZE: 24,
  PHONE_NUMBER_LENGTH,
  OTP_LENGTH,
  TERMS_AND_CONDITIONS_URL,
};
