import { useOnMount } from '@platform/useOnMount';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { useData } from '@storefront/shell/dataCache/useData';
import { usePaginator } from '@storefront/shell/dataCache/usePaginator';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { ErrorView, ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { useEffect, useRef } from 'react';
import { groupOf, SearchResults } from '../../data/search';
import { SEARCH_EVENTS } from '../../events';
import { StoresResults } from './StoresResults';
import { StoresResultsLoading } from './StoresResultsLoading';

type Props = { searchType: string; searchQuery: string };

/** The results for a text: the placeholder, the pages and the failure. */
export function SearchResultsWrapper({ searchType, searchQuery }: Props) {
  /** The first query whose results this component showed. */
  const firstQuery = useRef<string>(undefined);

  // Discards the results, so that a later search for the same text starts again.
  useEffect(
    () => () => {
      const query = firstQuery.current;
      if (query !== undefined) invalidate(SearchResults({ searchType, query }));
    },
    [searchType],
  );

  return (
    // Keyed by the text: another search clears the last one's failure, and begins at the list's top.
    <ResetErrorBoundary
      key={searchQuery}
      renderFailure={failure => <ErrorView {...failure} applyInset={false} />}
    >
      <AsyncComponent fallback={StoresResultsLoading}>
        <Results
          searchType={searchType}
          searchQuery={searchQuery}
          onShown={() => {
            firstQuery.current ??= searchQuery;
          }}
        />
      </AsyncComponent>
    </ResetErrorBoundary>
  );
}

function Results({ searchType, searchQuery, onShown }: Props & { onShown: () => void }) {
  const query = { searchType, query: searchQuery };
  const found = useData(SearchResults(query));
  const { nextPageCursor } = found;
  const stores = groupOf(found, searchType);
  const fetchPage = usePaginator(SearchResults, query);
  const [fetchNextPage, fetching, failure] = useRun(async (cursor: string) => fetchPage?.(cursor));

  useOnMount(onShown);

  useEffect(() => {
    const hits = found.results[0]?.data ?? [];
    Analytics.clickEvent({ category: SEARCH_EVENTS.SEARCH, context: { searchQuery } });
    Analytics.impressionEvent({
      category: SEARCH_EVENTS.FOUND,
      context: { succesfulSearchFlag: hits.length > 0, storeList: hits.map(({ name }) => name) },
    });
  }, [searchQuery, found]);

  return (
    <StoresResults
      searchQuery={searchQuery}
      results={stores?.data ?? []}
      totalHits={stores?.totalHits}
      queryAnalytics={stores?.queryAnalytics}
      fetchNextPage={() => {
        if (nextPageCursor) fetchNextPage(nextPageCursor);
      }}
      fetching={fetching}
      failure={failure}
    />
  );
}
