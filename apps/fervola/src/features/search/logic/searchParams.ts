import { AppRoutes } from '@fervola/shell/AppRoutes';
import { SEARCH_RESULT_TYPE } from '@fervola/shell/enumerations';
import { capitalizeFirstLetter } from '@fervola/shell/utilities/capitalizeFirstLetter';
import { getDecodedValue } from '@fervola/shell/utilities/getDecodedValue';

/** The params with which a link or another screen opens the search. */
export type SearchParams = {
  screen?: string;
  source?: string;
  /** The kind of results; a link may write it with a small first letter. */
  type?: string;
  /** A restaurant's id, otherwise the name to search for. */
  query?: string;
  /** What the diner picked to get here. */
  name?: string | null;
  restaurantName?: string;
  isNativeNavigated?: boolean | string;
  submitAction?: string;
};

/** The field's text before the diner types: the host sends a restaurant's name along with its id. */
export function nameOf({ name, isNativeNavigated, type, restaurantName, query }: SearchParams) {
  if (name) return name;
  const isNamed = isNativeNavigated && capitalizeFirstLetter(type) === SEARCH_RESULT_TYPE.RESTAURANT;
  return getDecodedValue(isNamed ? restaurantName : query);
}

/** The results' params: a restaurant is found by its id, everything else by its name. */
export const resultsOf = (type?: string | null, id?: string | null, name?: string | null) => ({
  screen: AppRoutes.SearchScreens.SearchExploration,
  type,
  query: type === SEARCH_RESULT_TYPE.RESTAURANT ? id : name,
  name,
});
