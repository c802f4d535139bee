import { AppGlobals } from '@fervola/shell/AppGlobals';

/** The host's search id and the app's own, which events carry. */
export const searchIds = () => ({
  globalSearchId: AppGlobals.globalSearchTrackingId,
  fervolaSearchId: AppGlobals.fervolaSearchTrackingId,
});
