import type { Route } from '@react-navigation/native';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { analyticsContext } from './analyticsContext';

/** Tells analytics and the host's performance monitor which screen is in front. */
export function reportScreen(route: Pick<Route<string>, 'name' | 'params'> | undefined) {
  if (!route) return;
  Analytics.setCurrentScreen({ screen: route.name, context: analyticsContext(route.params) });
  BrenzoRNModule.getInstance().setScreenNameForPerf(route.name);
}
