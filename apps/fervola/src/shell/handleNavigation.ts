import { Linking } from 'react-native';
import { AppGlobals } from './AppGlobals';
import { AppRoutes } from './AppRoutes';
import { LINKING_URL } from './constants';
import { type LinkParams, mapUrlProps, parseUrl, screenDeeplinkOf } from './deeplinks';
import { launchDeeplink, openLocationSearch, openLogin } from './host/hostBridge';
import {
  goBack,
  type Navigator,
  navigateToScreen,
  pushToScreen,
  resetNavigation,
  resetNavigationToHome,
  type ScreenParams,
} from './navigation';
import { debounce } from './utilities/debounce';

const { SearchMain } = AppRoutes.SearchScreens;

/** Gets the headers of a new session, or the section that the screen is to scroll to. */
export type LinkCallback = (result: Record<string, string>) => void;

/** Follows one link: to a screen of the app, to the host, or to the phone's dialler. */
export function handleNavigation(
  url?: string | null,
  callback?: LinkCallback,
  navRef?: Navigator,
  forceNavigate = false,
  extraParams?: ScreenParams,
) {
  if (!url) return;
  if (url === LINKING_URL.goBack) return goBack();
  if (url.startsWith(LINKING_URL.dovezuZavozoRDP) && AppGlobals.isRestaurantDetailNativeEnabled) {
    launchDebouncedDeeplink(url);
    return;
  }
  if (url.split(':')[0] === LINKING_URL.dovezuZavozoPrefix) {
    return followAppLink(url, callback, navRef, forceNavigate, extraParams);
  }
  if (url.endsWith(LINKING_URL.resetNavigation)) {
    const { screenName } = parseUrl(url);
    if (url.includes(AppRoutes.HomeScreens.HomeMain)) resetNavigationToHome();
    else if (screenName) resetNavigation({ index: 0, routes: [{ name: screenName }] });
    return;
  }
  if (url.startsWith(LINKING_URL.tel)) {
    openDeeplink(url);
    return;
  }
  launchDeeplink(url);
}

function followAppLink(
  url: string,
  callback: LinkCallback | undefined,
  navRef: Navigator | undefined,
  forceNavigate: boolean,
  extraParams: ScreenParams | undefined,
) {
  if (url === LINKING_URL.dovezuZavozoLocation) return openLocationSearch();

  const { screenName, subscreens, queryParams } = parseUrl(url);
  if (screenName === 'login') return openLogin(headers => callback?.(headers));
  if (queryParams.scrollTo) return callback?.({ scrollTo: queryParams.scrollTo });

  const entry = screenDeeplinkOf(screenName);
  if (!entry) return;
  const route = entry.mainScreen ?? entry.screen;
  const params = {
    screen: entry.screen,
    ...mapUrlProps(subscreens, screenName),
    ...queryParams,
    ...extraParams,
  };

  const isOtherLinkToSameScreen =
    AppGlobals.currentScreen === entry.screen && AppGlobals.currentDeeplink !== url;
  if (isOtherLinkToSameScreen && !forceNavigate) {
    pushToScreen(route, params, navRef);
  } else {
    if (queryParams.isLiteModeEnabled === 'true') {
      AppGlobals.isFervolaLiteMode = true;
      AppGlobals.liteModeCounter += 1;
    }
    if (queryParams.isNativeNavigated === 'true') nativeNavigatedHandling(queryParams, route, params);
    // Other results open on top, so that "back" finds the former ones.
    else if (isOtherLinkToSameScreen && route === SearchMain) pushToScreen(route, params, navRef);
    else navigateToScreen(route, params, navRef);
  }
  AppGlobals.currentDeeplink = url;
}

/** Whether the diner has left the screen that this link opened. */
export function isLeft(link: string) {
  const screen = screenDeeplinkOf(parseUrl(link).screenName)?.screen;
  const { currentScreen, currentDeeplink } = AppGlobals;
  return !!screen && !(currentScreen === screen && currentDeeplink.startsWith(link));
}

/**
 * Replaces the stack by the link's screen, as the diner came from a native screen: leaving it leaves the app.
 */
function nativeNavigatedHandling({ trackingId }: LinkParams, route: string, params: ScreenParams) {
  AppGlobals.isNativeNavigated = true;
  if (trackingId) AppGlobals.globalSearchTrackingId = trackingId;
  resetNavigation({ index: 0, routes: [{ name: route, params }] });
}

/** Passes a link to the host at once; further calls within `wait` ms are dropped. */
export function launchDebouncedDeeplink(link: string, wait = 500) {
  const launch = debounce(() => launchDeeplink(link), wait, true);
  launch();
  return launch;
}

/** Opens a link with another app of the phone, if one can. */
export async function openDeeplink(url: string) {
  try {
    if (await Linking.canOpenURL(url)) await Linking.openURL(url);
  } catch {
    // No app of the phone opens this link.
  }
}
