import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { AppGlobals } from './AppGlobals';
import { AppRoutes } from './AppRoutes';
import { EVENTS } from './analytics/events';
import { logClickEvent, logNRCustomFervolaEvent } from './analytics/logging';
import { LOG_SCREEN_NAME } from './analytics/vocabulary';
import { HOMEPAGE_DEEPLINK_RELOAD } from './constants';
import { launchDeeplink, unMountOnBoardingActivity } from './host/hostBridge';
import { navigationRef } from './navigationRef';
import { showToast } from './toast';

export type ScreenParams = Record<string, unknown>;
/** Anything that takes navigation actions, instead of the shared reference. */
export type Navigator = { dispatch: (action: NavigationAction) => void };
type StackState = PartialState<NavigationState>;

const { HomeMain } = AppRoutes.HomeScreens;
const { SearchMain, SearchLanding, SearchExploration } = AppRoutes.SearchScreens;
const { Details, GalleryAndMenu } = AppRoutes.DetailScreens;
const { BookingsListDetail } = AppRoutes.BookingsListDetailScreen;

/** The navigator; undefined, with a log entry naming `caller`, when there is none. */
function readyNavigator(caller: string) {
  if (navigationRef.isReady()) return navigationRef;
  logNRCustomFervolaEvent('navigation-error', `${caller}: navigation is not ready`);
  return undefined;
}

function isDisabled(route: string) {
  if (!AppGlobals.disabledScreens?.[route]) return false;
  showToast('Currently data is not available', 'error');
  return true;
}

export function navigateToScreen(route: string, params: ScreenParams = {}, navRef?: Navigator) {
  if (isDisabled(route)) return;
  const target = navRef ?? readyNavigator('navigateToScreen');
  // Goes back to the screen if it is in the stack: a link home must not leave a paid bill underneath. A
  // search is only reused when it is in front.
  target?.dispatch(CommonActions.navigate(route, params, { pop: route !== SearchMain }));
}

export function pushToScreen(route: string, params: ScreenParams = {}, navRef?: Navigator) {
  if (isDisabled(route)) return;
  const target = navRef ?? readyNavigator('pushToScreen');
  target?.dispatch(StackActions.push(route, params));
}

export function popToScreen(count = 1) {
  readyNavigator('popToScreen')?.dispatch(StackActions.pop(count));
}

export function canGoBack() {
  return readyNavigator('canGoBack')?.canGoBack();
}

export function getCurrentRouteName() {
  return readyNavigator('getCurrentRouteName')?.getCurrentRoute()?.name;
}

/** Correct while a screen mounts, too, when the navigator hasn't reported the change yet. */
export function getPreviousRouteName() {
  const { routes = [], index = 0 } = (navigationRef.isReady() && navigationRef.getRootState()) || {};
  return routes[index - 1]?.name;
}

export function getLengthOfRoutes() {
  return navigationRef.isReady() ? (navigationRef.getRootState()?.routes.length ?? 0) : 0;
}

const SCREENS_WITH_OWN_BACK_CLICK: string[] = [
  Details,
  SearchLanding,
  SearchExploration,
  AppRoutes.DealSelection.DealSelection,
  AppRoutes.CollectionDetailScreens.CollectionDetailMain,
  AppRoutes.PaymentScreens.PayBillLanding,
];

export function callBackClickEvent() {
  const name = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  if (!name || SCREENS_WITH_OWN_BACK_CLICK.includes(name)) return;
  const event = name === BookingsListDetail ? EVENTS.YOUR_BOOKINGS_BACK_CLICK : EVENTS.BACK_CLICK;
  logClickEvent(event, { screen: name });
}

/** Goes back one screen; from the last one to the host, if the host's own screen came before. */
export function goBack() {
  callBackClickEvent();
  const cameFromHost = AppGlobals.isNativeNavigated || AppGlobals.isHomeNativeXpEnabled;
  if (cameFromHost && getLengthOfRoutes() === 1) unMountOnBoardingActivity();
  else readyNavigator('goBack')?.goBack();
}

/** Removes a screen that another one has replaced from the stack. */
export function removeScreen(key: string) {
  readyNavigator('removeScreen')?.dispatch(state => {
    const routes = state.routes.filter(route => route.key !== key);
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

/** Replaces the stack. Where the host draws the home itself, a reset to "Home" goes to the host instead. */
export function resetNavigation(state: StackState, reloadHome = false) {
  const navigator = readyNavigator('resetNavigation');
  if (state.routes[0]?.name !== HomeMain || !AppGlobals.isHomeNativeXpEnabled) navigator?.reset(state);
  else if (reloadHome) launchDeeplink(HOMEPAGE_DEEPLINK_RELOAD);
  else unMountOnBoardingActivity();
}

export function resetNavigationToHome(reloadHome = false) {
  resetNavigation({ index: 0, routes: [{ name: HomeMain }] }, reloadHome);
}

export function handleDeeplinkBackPress(route: string) {
  popToScreen();
  navigateToScreen(route);
}

type StateChange = { state?: { routes: readonly { name: string; params?: object }[] } };

/** The analytics name of a changed stack's top screen; empty when there is none. */
export function getScreenFromStack({ state }: StateChange): string {
  const top = state?.routes.at(-1);
  const params = top?.params as { screen?: string; viewMenu?: unknown } | undefined;
  switch (top?.name) {
    case undefined:
    case AppRoutes.Init.InitApp:
      return '';
    case SearchMain:
      return params?.screen ?? SearchMain;
    case Details:
      return LOG_SCREEN_NAME.RESTAURANT_DETAIL;
    case GalleryAndMenu:
      return params?.viewMenu ? LOG_SCREEN_NAME.MENU : LOG_SCREEN_NAME.GALLERY;
    default:
      return top?.name ?? '';
  }
}
