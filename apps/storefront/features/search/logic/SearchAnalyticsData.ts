import { AlgoliaAnalytics } from './AlgoliaAnalytics';

type ResultType = 'STORE';
type Marks = { visited: string[]; clicked: { id: string; position: number }[] };

const none = (): Marks => ({ visited: [], clicked: [] });
const marks: Record<ResultType, Marks> = { STORE: none() };
const eventName = (type: ResultType) => `search-results-${type.toLowerCase()}`;

/** Collects the seen and chosen results until their set is closed. */
export const SearchAnalyticsData = {
  markSearchResultVisited(id: string, type: ResultType) {
    marks[type].visited.push(id);
  },

  /** `position` counts from 1. */
  markSearchResultClicked(id: string, position: number, type: ResultType) {
    marks[type].clicked.push({ id, position });
  },

  sendResultsVisitedEvent(index: string, query: string, type: ResultType) {
    const { visited } = marks[type];
    if (!visited.length) return;
    marks[type].visited = [];
    AlgoliaAnalytics.viewedObjectIDs({ eventName: eventName(type), index, objectIDs: visited, query });
  },

  sendResultsClickedEvent(index: string, queryID: string, type: ResultType) {
    const { clicked } = marks[type];
    if (!clicked.length) return;
    marks[type].clicked = [];
    AlgoliaAnalytics.clickedObjectIDsAfterSearch({
      eventName: eventName(type),
      index,
      objectIDs: clicked.map(({ id }) => id),
      positions: clicked.map(({ position }) => position),
      queryID,
    });
  },

  sendStoresEvents(index: string, query: string) {
    SearchAnalyticsData.sendResultsVisitedEvent(index, query, 'STORE');
    SearchAnalyticsData.sendResultsClickedEvent(index, query, 'STORE');
  },
};
