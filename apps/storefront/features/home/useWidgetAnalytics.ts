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

/** Functions that send the events in a widget's record; events that the record lacks aren't sent. */
export const useWidgetAnalytics = () => senders;
