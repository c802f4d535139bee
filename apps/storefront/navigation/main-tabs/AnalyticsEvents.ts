import { Analytics } from '@storefront/shell/analytics/Analytics';
import { NAVIGATION_EVENTS } from '../events';

type TabContext = { unreadChats?: number; unorderedCarts?: string };

export const AnalyticsEvents = {
  sendBottomBarImpressionEvent() {
    Analytics.impressionEvent({ category: NAVIGATION_EVENTS.MAIN_TABS });
  },
  sendTabPressClickEvent(tabName: string, context?: TabContext) {
    Analytics.clickEvent({ category: NAVIGATION_EVENTS.MAIN_TAB(tabName), context: context ?? '' });
  },
};
