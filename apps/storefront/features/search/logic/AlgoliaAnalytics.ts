import { Logger } from '@storefront/shell/Logger';
import { Session } from '@storefront/shell/Session';
import { insightsClient } from './insightsClient';

type ViewedPayload = { eventName: string; index: string; objectIDs: string[]; query: string };
type ClickedPayload = {
  eventName: string;
  index: string;
  objectIDs: string[];
  positions: number[];
  queryID: string;
};

const ACCOUNT = { appId: '', apiKey: '' };

/** Passes events to the search-insights service, but only after `setupAlgolia` has named the shopper. */
export const AlgoliaAnalytics = {
  isSetupDone: false,

  setupAlgolia() {
    if (AlgoliaAnalytics.isSetupDone) return;
    try {
      insightsClient.call('init', ACCOUNT);
      const session = Session.getInstance();
      if (session.isGuest()) return;
      insightsClient.call('setUserToken', `user-${session.userId}`);
      AlgoliaAnalytics.isSetupDone = true;
    } catch (error) {
      Logger.recordError(error);
    }
  },

  viewedObjectIDs(payload: ViewedPayload) {
    if (AlgoliaAnalytics.isSetupDone) insightsClient.call('viewedObjectIDs', payload);
  },

  clickedObjectIDsAfterSearch(payload: ClickedPayload) {
    if (AlgoliaAnalytics.isSetupDone) insightsClient.call('clickedObjectIDsAfterSearch', payload);
  },

  convertedObjectIDsAfterSearch(payload: ClickedPayload) {
    if (AlgoliaAnalytics.isSetupDone) insightsClient.call('convertedObjectIDsAfterSearch', payload);
  },
};
