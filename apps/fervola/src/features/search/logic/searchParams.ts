import { AppRoutes } from '@fervola/shell/AppRoutes';
import { SEARCH_RESULT_TYPE } from '@fervola/shell/enumerations';
import { capitalizeFirstLetter } from '@fervola/shell/utilities/capitalizeFirstLetter';
import { getDecodedValue } from '@fervola/shell/utilities/getDecodedValue';

/** What a link or another screen says when it opens the search. */
export type SearchParams = {
  screen?: string;
  source?: string;
  /** Of the results; a link may begin it with a small letter. */
  type?: string;
  /** A restaurant's id, else the name that is searched for. */
  query?: string;
  restaurantName?: string;
  isNativeNavigated?: boolean | string;
  submitAction?: string;
};

/** What the field shows at first: the host sends a restaurant's name along with its id. */
export function initialTextOf({ isNativeNavigated, type, restaurantName, query }: SearchParams) {
  const isNamed = isNativeNavigated && capitalizeFirstLetter(type) === SEARCH_RESULT_TYPE.RESTAURANT;
  return getDecodedValue(isNamed ? restaurantName : query);
}

/** The results of one thing: a restaurant by its id, everything else by its name. */
export const resultsOf = (type?: string | null, id?: string | null, name?: string | null) => ({
  screen: AppRoutes.SearchScreens.SearchExploration,
  type,
  query: type === SEARCH_RESULT_TYPE.RESTAURANT ? id : name,
});
