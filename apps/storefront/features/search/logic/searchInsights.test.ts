import { Session } from '@storefront/shell/Session';
import { AlgoliaAnalytics } from './AlgoliaAnalytics';
import { insightsClient } from './insightsClient';
import { SearchAnalyticsData } from './SearchAnalyticsData';

const call = jest.spyOn(insightsClient, 'call');
const { markSearchResultVisited, markSearchResultClicked, sendStoresEvents } = SearchAnalyticsData;

function look() {
  for (const id of ['a', 'b', 'a']) markSearchResultVisited(id, 'STORE');
  markSearchResultClicked('b', 3, 'STORE');
}

it('tells nothing before the shopper is known, and keeps nothing for later', () => {
  AlgoliaAnalytics.setupAlgolia();
  expect(call.mock.calls).toEqual([['init', { appId: '', apiKey: '' }]]);
  look();
  sendStoresEvents('stores', 'q1');
  expect(call).toHaveBeenCalledTimes(1);

  Object.assign(Session.getInstance(), { userId: '42', token: 'token' });
  AlgoliaAnalytics.setupAlgolia();
  expect(call).toHaveBeenLastCalledWith('setUserToken', 'user-42');

  call.mockClear();
  sendStoresEvents('stores', 'q1');
  expect(call).not.toHaveBeenCalled();
  look();
  sendStoresEvents('stores', 'q2');
  const event = { eventName: 'search-results-store', index: 'stores' };
  expect(call.mock.calls).toEqual([
    ['viewedObjectIDs', { ...event, objectIDs: ['a', 'b', 'a'], query: 'q2' }],
    ['clickedObjectIDsAfterSearch', { ...event, objectIDs: ['b'], positions: [3], queryID: 'q2' }],
  ]);
});
