import { Analytics, type AnalyticsRecord } from '@storefront/shell/analytics/Analytics';

type Event = AnalyticsRecord | null | undefined;

const senders = {
  onMountAnalytics(event: Event) {
    if (event) Analytics.impressionEvent(event);
  },
  onClickAnalytics(event: Event) {
    if (event) Analytics.clickEvent(event);
  },
};

/** Sends the events that a widget's record brings along; one that it lacks is no event. */
export const useWidgetAnalytics = () => senders;
