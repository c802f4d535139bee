import { AppGlobals } from '@fervola/shell/AppGlobals';

/** The searches, of the host and of this app, that an event belongs to. */
export const searchIds = () => ({
  globalSearchId: AppGlobals.globalSearchTrackingId,
  fervolaSearchId: AppGlobals.fervolaSearchTrackingId,
});
