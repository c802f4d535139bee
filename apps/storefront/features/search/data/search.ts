import { dataOf } from '@storefront/shell/api/dataOf';
import {
  PresearchEndpoint,
  SearchEndpoint,
  SearchSuggestionsEndpoint,
} from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { appendNew } from '@storefront/shell/dataCache/appendNew';
import { defineEndpoint, type Endpoint, rewrite } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';
import { encodeUrlPart } from '@storefront/shell/encodeUrlPart';

export const STORE = 'STORE';

export type SearchResult = {
  id: string;
  name: string;
  slug: string;
  brandImageId?: string;
  backgroundImageId?: string;
};

export const SearchResultEntity = new Entity<SearchResult>({
  name: 'SearchResultEntity',
  id: ({ id }) => id,
  defaults: { id: '', name: '', slug: '' },
});

export type QueryAnalytics = { id: string; indexName: string };

/** The results of one type. */
type SearchResultGroup = {
  searchType: string;
  data: SearchResult[];
  /** The number of results on all pages. */
  totalHits?: number;
  queryAnalytics?: QueryAnalytics;
};

/** Without a `nextPageCursor` there is no further page. */
type SearchResultSet = { results: SearchResultGroup[]; nextPageCursor?: string };

type SearchParams = {
  query: string;
  searchType: string;
  cursor?: string;
  pageSize?: number;
  queryType?: string;
};

export async function fetchSearchResultsApi({
  query,
  cursor = '',
  pageSize,
  queryType = 'keyword',
}: Omit<SearchParams, 'searchType'>): Promise<SearchResultSet> {
  const response = await getApiClient().get<SearchResultSet>({
    endpoint: SearchEndpoint,
    queryParams: { query, searchType: STORE, cursor, pageSize: String(pageSize || ''), queryType },
  });
  const found = dataOf(response, 'Failed to fetch the search results');
  const groups = readRecords(found.results, group => group.searchType);
  return { ...found, results: groups.map(group => ({ ...group, data: readRecords(group.data) })) };
}

export const groupOf = (found: SearchResultSet | undefined, searchType: string) =>
  found?.results.find(group => group.searchType === searchType);

/** Appends a page to the results so far; the total and the query remain those of the first page. */
function mergeResults(held: SearchResultSet, page: SearchResultSet, searchType: string) {
  const known = groupOf(held, searchType);
  const added = groupOf(page, searchType);
  const merged = known ? { ...known, data: appendNew(known.data, added?.data ?? [], ({ id }) => id) } : added;
  return { ...page, results: merged ? [merged] : [] };
}

/** Read it without a cursor; pages that are fetched with one are appended to that result. */
export const SearchResults: Endpoint<[SearchParams], SearchResultSet> = defineEndpoint({
  name: 'SearchResults',
  fetch: fetchSearchResultsApi,
  shape: { results: [{ data: [SearchResultEntity] }] },
  rewrites: (page, { query, searchType, cursor }: SearchParams) =>
    cursor
      ? [
          rewrite(SearchResults({ query, searchType }), held =>
            // With another cursor the page is already there, or its search has been started again.
            held?.nextPageCursor === cursor ? mergeResults(held, page, searchType) : undefined,
          ),
        ]
      : [],
});

type KeywordSuggestion = { type: 'KEYWORD'; keyword: string };
type StoreSuggestion = { type: 'STORE'; id: string };
type Suggestion = KeywordSuggestion | StoreSuggestion;

export async function fetchSearchSuggestionsApi({ query = '' }: { query?: string }) {
  const response = await getApiClient().get<Suggestion[]>({
    endpoint: SearchSuggestionsEndpoint,
    // Encoded twice, as this service decodes it once more than others do.
    queryParams: { query: encodeUrlPart(query) },
  });
  return dataOf(response, 'Failed to fetch the search suggestions');
}

export const SearchSuggestions = defineEndpoint({
  name: 'SearchSuggestions',
  key: ({ query }: { query: string }) => `search_suggestions_${query}`,
  fetch: fetchSearchSuggestionsApi,
});

export async function fetchPreSearchInfoApi() {
  const response = await getApiClient().get<object>({ endpoint: PresearchEndpoint });
  return dataOf(response, 'Failed to fetch pre-search screen info');
}

export const PreSearch = defineEndpoint({
  name: 'PreSearch',
  key: () => 'presearch',
  fetch: fetchPreSearchInfoApi,
});
