import { platformOS } from '@platform/platformOS';
import { getActionFromState, type LinkingOptions, type PathConfigMap } from '@react-navigation/native';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DORIV_DOMAIN, DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';
import { getUrlSearchParams } from '@storefront/shell/getUrlSearchParams';
import { Logger } from '@storefront/shell/Logger';
import { takeLaunchLinks } from '@storefront/shell/launchLink';
import { Linking } from 'react-native';
import { NAVIGATION_EVENTS } from '../events';
import type { RootRoutes } from '../routes';
import { withPlainPaths } from '../withPlainPaths';
import { BRENZO_DEEPLINK_SCHEME, isPlatformPage, OWN_SCHEME } from './deeplinks';
import { rewriteLink } from './rewriteLink';
import { SHARED_PATHS } from './sharedPaths';
import { stateFromPath } from './stateFromPath';

const screens: PathConfigMap<RootRoutes> = {
  DorivHome: { path: '', screens: { Explore: '', Chat: 'chat', Carts: 'carts' } },
  RaviRurev: 'store/:slug',
  DorivMyAccount: 'my-account',
  Collection: 'collection/:type/:id',
  Search: 'search',
  ...SHARED_PATHS,
};

async function openOutside(url: string) {
  try {
    await Linking.openURL(platformOS === 'android' ? `googlechrome://navigate?url=${url}` : url);
  } catch (error) {
    Logger.recordError(error);
  }
}

/** The link in the form that the route table knows; null when no screen matches. */
function follow(url: string): string | null {
  if (!isPlatformPage(url)) return rewriteLink(url);
  openOutside(url);
  return null;
}

const recordLaunch = (url: string) =>
  Analytics.launchEvent({
    category: NAVIGATION_EVENTS.APP_LAUNCH,
    context: withPlainPaths(getUrlSearchParams(url)),
  });

type Step = { pop?: boolean; params?: Step };

/**
 * Opens nested pages on top. By default, a link to one goes back to a page that is already open, and drops
 * everything above it.
 */
function openOnTop(step: Step | undefined) {
  if (!step) return;
  delete step.pop;
  openOnTop(step.params);
}

/** Handles links that open the app, or arrive while it runs and is in front. */
export function dorivRouteLinking(initialUrl?: string, isInFront = () => true): LinkingOptions<RootRoutes> {
  return {
    prefixes: [
      OWN_SCHEME,
      BRENZO_DEEPLINK_SCHEME,
      `https://*.${DORIV_DOMAIN}`,
      `http://*.${DORIV_DOMAIN}`,
      `https://*.${DORIV_SITE_DOMAIN}`,
      `http://*.${DORIV_SITE_DOMAIN}`,
    ],
    config: { screens },
    // Synchronous, as the navigation draws nothing while it waits for a promise.
    getInitialURL() {
      // The host may have been opened by one link, and open the storefront with another.
      const links = takeLaunchLinks(initialUrl);
      const url = links.find(link => isPlatformPage(link) || rewriteLink(link)) ?? initialUrl ?? '';
      recordLaunch(url);
      return follow(url);
    },
    subscribe(listener) {
      const subscription = Linking.addEventListener('url', ({ url }) => {
        const link = isInFront() && follow(url);
        if (!link) return;
        recordLaunch(url);
        listener(link);
      });
      return () => subscription.remove();
    },
    getStateFromPath: stateFromPath,
    getActionFromState(state, config) {
      const action = getActionFromState(state, config);
      if (action?.type === 'NAVIGATE') openOnTop(action.payload as Step);
      const opensStore = state.routes.at(-1)?.name === 'RaviRurev';
      // A store opens on top of an open one, so that "back" returns there; also when it is the same store.
      if (action && opensStore) Object.assign(action, { type: 'PUSH' });
      return action;
    },
  };
}
