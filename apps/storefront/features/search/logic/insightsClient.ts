type Operation =
  | 'init'
  | 'setUserToken'
  | 'viewedObjectIDs'
  | 'clickedObjectIDsAfterSearch'
  | 'convertedObjectIDsAfterSearch';

/** The place for the client of the search-insights service; there is no account for it. */
export const insightsClient = { call(_operation: Operation, _argument: unknown) {} };
