/** Shorter queries match nearly every store. */
export const SEARCH_QUERY_MIN_CHAR_LIMIT = 2;
/** The height of the store search's field. */
export const SEARCH_INPUT_HEIGHT = 48;

export const isValidQueryForSearch = (text: string) => text.trim().length >= SEARCH_QUERY_MIN_CHAR_LIMIT;
