import { Analytics } from '@storefront/shell/analytics/Analytics';

export const AnalyticsEvents = {
  sendBottomBarImpressionEvent() {
    Analytics.impressionEvent({ category: 'doriv-bottom-bar' });
  },
  sendTabPressClickEvent(tabName: string, context?: object) {
    Analytics.clickEvent({
      category: `bottom-bar-${tabName}`,
      context: context ? JSON.stringify(context) : '',
    });
  },
};
