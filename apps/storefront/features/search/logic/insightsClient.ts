type Operation =
  | 'init'
  | 'setUserToken'
  | 'viewedObjectIDs'
  | 'clickedObjectIDsAfterSearch'
  | 'convertedObjectIDsAfterSearch';

/** Where the search-insights service's client goes in; there is no account for it. */
export const insightsClient = { call(_operation: Operation, _argument: unknown) {} };
