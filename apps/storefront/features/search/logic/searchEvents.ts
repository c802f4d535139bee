import { Analytics, type AnalyticsRecord } from '@storefront/shell/analytics/Analytics';
import { SEARCH_EVENTS } from '../events';

type ResultItem = {
  searchType: string;
  viewType: string;
  /** Counted from 0. */
  hPos: number;
  vPos: number;
  id: string;
  searchQuery: string;
  badges?: readonly string[];
};

const resultItem = ({ searchType, viewType, hPos, vPos, id, searchQuery, badges }: ResultItem) => ({
  category: SEARCH_EVENTS.RESULT,
  label: JSON.stringify({ searchType, viewType }),
  context: { parentQueryKeyword: searchQuery, id, badges, hPos, vPos },
});

export const sendSearchResultItemImpressionEvent = (item: ResultItem) =>
  Analytics.impressionEvent(resultItem(item));
export const sendSearchResultItemClickEvent = (item: ResultItem) => Analytics.clickEvent(resultItem(item));

export type FaqParams = { searchQuery?: string; type?: string };

const faq = ({ searchQuery = '', type = '' }: FaqParams) => ({
  category: SEARCH_EVENTS.FAQS,
  context: searchQuery,
  label: type,
});

export const sendFaqImpressionEvent = (params: FaqParams) => Analytics.impressionEvent(faq(params));
export const sendFaqClickEvent = (params: FaqParams) => Analytics.clickEvent(faq(params));

export const sendSearchKeywordsImpressionEvent = (event: AnalyticsRecord) => Analytics.impressionEvent(event);
export const sendSearchKeywordsClickEvent = (event: AnalyticsRecord) => Analytics.clickEvent(event);

const viewToggle = ({ viewType }: { viewType: string }) => ({
  category: SEARCH_EVENTS.VIEW_TOGGLE,
  context: viewType === 'COLUMN' ? 'LIST' : 'GRID',
});

export const sendProductViewToggleImpressionEvent = (params: { viewType: string }) =>
  Analytics.impressionEvent(viewToggle(params));
export const sendProductViewToggleClickEvent = (params: { viewType: string }) =>
  Analytics.clickEvent(viewToggle(params));

type ResultsTab = { type: string; pos: unknown; searchQuery: string };

export const sendResultsTabClickEvent = ({ type, pos, searchQuery }: ResultsTab) =>
  Analytics.clickEvent({
    category: SEARCH_EVENTS.RESULTS_TAB,
    label: type,
    value: Number(pos) || 0,
    context: { queryKeyword: searchQuery },
  });
