import {
  type SearchSuggestionsQuery,
  useSearchSuggestionsLazyQuery,
} from '@fervola/graphql/generated/searchSuggestions';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClevertapEvent, logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_EVENT_NAME } from '@fervola/shell/analytics/vocabulary';
import { DealCategory } from '@fervola/shell/constants';
import { SEARCH_RESULT_TYPE, SEARCH_SOURCE } from '@fervola/shell/enumerations';
import { getLengthOfRoutes, navigateToScreen, resetNavigation } from '@fervola/shell/navigation';
import { create_UUID } from '@fervola/shell/utilities/create_UUID';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { searchIds } from '../logic/searchIds';
import { nameOf, type SearchParams } from '../logic/searchParams';
import { useDebouncedValue } from './useDebouncedValue';

const { SearchMain, SearchLanding } = AppRoutes.SearchScreens;
const SHORTEST_SEARCH = 2;

export type Suggestion = NonNullable<
  NonNullable<NonNullable<SearchSuggestionsQuery['searchSuggestions']>['data']>[number]
>;

/** The field's text and where it comes from; the name of results isn't searched again. */
type Field = { text: string; from: 'start' | 'diner' | 'results' };

/** The text of the search field, and what the server suggests for it once the diner pauses. */
export function useSearchSuggestions(
  params: SearchParams,
  /** What the results in front are for; undefined while the diner sees no results. */
  results: SearchParams | undefined,
  source: string,
  initialText: string,
  wait: number,
) {
  const [field, setField] = useState<Field>({ text: initialText, from: 'start' });
  const settled = useDebouncedValue(field, wait);
  const [debouncedSearchedValue, setSearched] = useState('');
  // The search whose answer may still move the diner: none once its text is gone from the field.
  const awaited = useRef<Field>(undefined);
  const isNativeAnswered = useRef(false);

  const { run, data, error, loading } = useOnDemandQuery(
    useSearchSuggestionsLazyQuery,
    ({ searchSuggestions }) => {
      logSearch(searchSuggestions?.data, field.text);
      const asked = awaited.current;
      awaited.current = undefined;
      if (params.isNativeNavigated && !isNativeAnswered.current) {
        isNativeAnswered.current = true;
        return;
      }
      if (!asked) return;
      leaveResults(asked);
      const context = convertJsonToString({ requestId: searchSuggestions?.requestId, ...searchIds() });
      logImpression(EVENTS.SUGGESTION_IMPRESSION, { screen: SearchLanding, context });
    },
  );

  /** The suggestions for what was typed over the results, or their failure, show on the landing. */
  function leaveResults(asked?: Field) {
    if (asked?.from === 'diner' && results) showSuggestions(field.text, results);
  }
  const showFailure = useEffectEvent(() => leaveResults(awaited.current));
  useEffect(() => {
    if (error) showFailure();
  }, [error]);

  const ask = useCallback(
    (str: string) => run({ str, source, trackingId: AppGlobals.fervolaSearchTrackingId ?? null }),
    [run, source],
  );

  const search = useEffectEvent((wanted: Field) => {
    const { text, from } = wanted;
    if (from === 'results') return;
    const isLongEnough = text.length >= SHORTEST_SEARCH;
    awaited.current = isLongEnough ? wanted : undefined;
    setSearched(isLongEnough ? text : '');
    if (!isLongEnough) return;
    ask(text);
    const context = convertJsonToString({ searchInput: text, ...searchIds() });
    logClickEvent(EVENTS.RESTRO_SEARCH_STRING, { screen: SearchLanding, context });
  });
  useEffect(() => search(settled), [settled]);

  function onSearchChange(text: string) {
    if (!field.text) AppGlobals.fervolaSearchTrackingId = create_UUID();
    if (text.length < SHORTEST_SEARCH) awaited.current = undefined;
    setField({ text, from: 'diner' });
  }

  // Results come to the front under their own name, whatever was typed over them before.
  const nameResults = useEffectEvent(() => {
    if (!results) return;
    const text = nameOf(results);
    if (field.from !== 'diner' && field.text === text) return;
    awaited.current = undefined;
    setField({ text, from: 'results' });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that results come to the front.
  useEffect(() => nameResults(), [results]);

  const requestId = data?.searchSuggestions?.requestId;

  function handleClearSearch() {
    if (!field.text) return;
    if (!results) {
      const context = convertJsonToString({ requestId, ...searchIds() });
      logClickEvent(EVENTS.SEARCH_CROSS_CLICK, { screen: SearchLanding, context });
      AppGlobals.fervolaSearchTrackingId = null;
    }
    setField({ text: '', from: 'diner' });
  }

  return {
    searchedValue: field.text,
    /** The text that the suggestions belong to; empty while there is too little text for any. */
    debouncedSearchedValue,
    searchSuggestions: data,
    requestId,
    isLoading: loading,
    isError: error,
    retry: ask,
    onSearchChange,
    handleClearSearch,
  };
}

/** Goes from the results back to the suggestions. */
function showSuggestions(text: string, results: SearchParams) {
  if (AppGlobals.isNativeNavigated && getLengthOfRoutes() === 1) {
    const params = { screen: SearchLanding, query: text, source: SEARCH_SOURCE.LISTING };
    resetNavigation({ index: 0, routes: [{ name: SearchMain, params }] });
  } else {
    navigateToScreen(SearchMain, { ...results, screen: SearchLanding });
  }
}

function logSearch(suggestions: readonly (Suggestion | null)[] | null | undefined, text: string) {
  const first = suggestions?.[0];
  if (!first) return;
  const restaurant = suggestions.find(item => item?.type === SEARCH_RESULT_TYPE.RESTAURANT);
  logClevertapEvent(LOG_EVENT_NAME.FERVOLA_SEARCH, {
    first_restaurant_id: restaurant?.id ?? '',
    first_restaurant_name: restaurant?.name ?? '',
    display_area_name: restaurant?.location ?? '',
    city: restaurant?.location ?? '',
    bau_deal: restaurant?.dealCategory === DealCategory.BAU,
    attribute_type: first.type,
    attribute_value: first.name ?? '',
    deeplink: first.cta?.link ?? '',
    cx_search_query: text,
    no_of_transactions: -1,
    avg_bill: -1,
    avg_savings: -1,
  });
}
