import type { Route } from '@react-navigation/native';
import { Analytics, type AnalyticsName } from '@storefront/shell/analytics/Analytics';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { RouteToAnalyticsScreenMap } from './RouteToAnalyticsScreenMap';
import { withPlainPaths } from './withPlainPaths';

type ScreenRoute = Pick<Route<string>, 'name' | 'params'>;

/** What analytics call a route's screen. */
export const analyticsScreen = (route = ''): AnalyticsName =>
  (RouteToAnalyticsScreenMap as Readonly<Record<string, AnalyticsName | undefined>>)[route] ?? route;

/** Tells analytics and the host's performance monitor which screen is in front. */
export function reportScreen(route: ScreenRoute | undefined) {
  if (!route) return;
  const { name, params } = route;
  // A screen without params has the JSON of an empty text for its context.
  const context = params ? withPlainPaths(params) : '""';
  Analytics.setCurrentScreen({ screen: analyticsScreen(name), context });
  BrenzoRNModule.getInstance().setScreenNameForPerf(name);
}
