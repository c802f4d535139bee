import {
  type SearchExplorationQuery,
  type SearchExplorationQueryVariables,
  useSearchExplorationLazyQuery,
} from '@fervola/graphql/generated/searchExploration';
import { mergeFn } from '@fervola/graphql/graphQLCache';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { SEARCH_RESULT_TYPE } from '@fervola/shell/enumerations';
import { useEffect, useEffectEvent, useRef } from 'react';

export type Exploration = NonNullable<SearchExplorationQuery['searchExploration']>;
export type ResultRow = NonNullable<NonNullable<Exploration['data']>[number]>;

const addPage = (all: SearchExplorationQuery, page: SearchExplorationQuery) => ({
  ...page,
  searchExploration: mergeFn(all.searchExploration ?? undefined, page.searchExploration ?? {}, {
    args: { pageOffset: true },
  }) as Exploration,
});

/** The server's results for one search, page by page. */
export function useSearchExplorationHook(
  type: string,
  value: string,
  submitAction: string | null,
  onAnswer: (answer: SearchExplorationQuery['searchExploration']) => void,
) {
  const { run, loadMore, data, error, loading, hasPageFailed } = useOnDemandQuery(
    useSearchExplorationLazyQuery,
    ({ searchExploration }) => onAnswer(searchExploration),
    addPage,
  );
  const asked = useRef<SearchExplorationQueryVariables>({});

  const start = useEffectEvent(() => {
    const isRestaurant = type === SEARCH_RESULT_TYPE.RESTAURANT;
    asked.current = {
      id: isRestaurant ? value : null,
      type,
      query: isRestaurant ? null : value,
      trackingId: AppGlobals.fervolaSearchTrackingId ?? null,
      submitAction,
    };
    run(asked.current);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another search begins anew.
  useEffect(() => start(), [type, value, submitAction]);

  const explorationData = data?.searchExploration;
  const isLoading = loading || (!data && !error);

  function handlePagination() {
    const pageOffset = explorationData?.pageOffset;
    if (pageOffset && !isLoading) loadMore({ ...asked.current, pageOffset });
  }

  return {
    requestId: explorationData?.requestId ?? undefined,
    /** Undefined until there is an answer. */
    explorationData,
    isLoading,
    isError: error || hasPageFailed,
    handlePagination,
    handleError: () => (hasPageFailed ? handlePagination() : run(asked.current)),
  };
}
