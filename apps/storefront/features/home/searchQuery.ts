/** Shorter queries find everything and nothing. */
export const SEARCH_QUERY_MIN_CHAR_LIMIT = 2;
/** Of the store search's field. */
export const SEARCH_INPUT_HEIGHT = 48;

export const isValidQueryForSearch = (text: string) => text.trim().length >= SEARCH_QUERY_MIN_CHAR_LIMIT;
