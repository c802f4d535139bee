import { DEFAULT_STRING_VALUE, LOG_SCREEN_NAME } from './vocabulary';

/** Sorting and filtering count as part of the screen that opened them. */
export function getSourceScreenValue(screenName?: string | null) {
  switch (screenName) {
    case LOG_SCREEN_NAME.COLLECTION_SORT_FILTER:
      return LOG_SCREEN_NAME.COLLECTION_DETAILS;
    case LOG_SCREEN_NAME.HOME_SORT_FILTER:
      return LOG_SCREEN_NAME.FV_HOME;
    default:
      return screenName || DEFAULT_STRING_VALUE;
  }
}
