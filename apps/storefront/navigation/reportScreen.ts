import type { Route } from '@react-navigation/native';
import { Analytics, type AnalyticsName } from '@storefront/shell/analytics/Analytics';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { RouteToAnalyticsScreenMap } from './RouteToAnalyticsScreenMap';
import { withPlainPaths } from './withPlainPaths';

type ScreenRoute = Pick<Route<string>, 'name' | 'params'>;

/** The analytics name of a route's screen. */
export const analyticsScreen = (route = ''): AnalyticsName =>
  (RouteToAnalyticsScreenMap as Readonly<Record<string, AnalyticsName | undefined>>)[route] ?? route;

/** Reports the screen in front to analytics and to the host's performance monitor. */
export function reportScreen(route: ScreenRoute | undefined) {
  if (!route) return;
  const { name, params } = route;
  // Without params, the context is the JSON of an empty text.
  const context = params ? withPlainPaths(params) : '""';
  Analytics.setCurrentScreen({ screen: analyticsScreen(name), context });
  BrenzoRNModule.getInstance().setScreenNameForPerf(name);
}
