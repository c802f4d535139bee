import '@fervola/testing/host';

import { host } from '@fervola/testing/host';
import { AppGlobals } from './AppGlobals';
import { getScreenFromStack, goBack, resetNavigation, resetNavigationToHome } from './navigation';
import { navigationRef } from './navigationRef';

const stackOf = (...names: string[]) => {
  const routes = names.map(name => ({ name, key: name }));
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(routes.at(-1));
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes } as never);
  return {
    goBack: jest.spyOn(navigationRef, 'goBack').mockReturnValue(),
    reset: jest.spyOn(navigationRef, 'reset').mockReturnValue(),
  };
};

beforeEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
  AppGlobals.isNativeNavigated = false;
  AppGlobals.isHomeNativeXpEnabled = false;
});

it('reports what finds no navigator', () => {
  goBack();
  resetNavigationToHome();
  expect(host.logAPIErrorPerfMonitor.mock.calls.map(([, name]) => name)).toEqual([
    'navigation-error',
    'navigation-error',
  ]);
});

it('leaves the last screen to the host when that drew what came before', () => {
  AppGlobals.isNativeNavigated = true;
  const { goBack: pop } = stackOf('Home', 'DealCart');
  goBack();
  expect(pop).toHaveBeenCalledTimes(1);
  expect(host.logClickEvent).toHaveBeenCalledWith('FV-DealCart', 'go-back', 'back-click', 9999, '-', '');

  stackOf('Details');
  goBack();
  expect(host.unMountActivity).toHaveBeenCalledTimes(1);
  expect(host.logClickEvent).toHaveBeenCalledTimes(1);
});

it.each([
  { route: 'DealCart', logged: [['FV-DealCart', 'go-back']] },
  { route: 'BookingsListDetail', logged: [['FV-BookingsListDetail', 'your-bookings']] },
  // This screen logs its own impression.
  { route: 'SearchExploration', logged: [] },
])('logs the way back from $route', ({ route, logged }) => {
  stackOf('Home', route);
  goBack();
  expect(host.logClickEvent.mock.calls.map(([screen, object]) => [screen, object])).toEqual(logged);
});

it('sends a diner home to the host’s own home, if it has one', () => {
  const { reset } = stackOf('Details');
  resetNavigationToHome(true);
  expect(reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'Home' }] });

  AppGlobals.isHomeNativeXpEnabled = true;
  resetNavigation({ routes: [{ name: 'DealCart' }] });
  expect(reset).toHaveBeenCalledTimes(2);
  resetNavigationToHome(true);
  expect(host.launchDeeplink).toHaveBeenCalledWith('dovezuzavozo://home?reloadHome=true');
  resetNavigationToHome();
  expect(host.unMountActivity).toHaveBeenCalledTimes(1);
  expect(reset).toHaveBeenCalledTimes(2);
});

it.each([
  { route: { name: 'InitApp' }, screen: '' },
  { route: { name: 'SearchMain', params: { screen: 'SearchLanding' } }, screen: 'SearchLanding' },
  { route: { name: 'SearchMain' }, screen: 'SearchMain' },
  { route: { name: 'Details' }, screen: 'Detail' },
  { route: { name: 'GalleryAndMenu', params: { viewMenu: 'false' } }, screen: 'Menu' },
  { route: { name: 'GalleryAndMenu' }, screen: 'Gallery' },
  { route: { name: 'DealCart' }, screen: 'DealCart' },
])('knows $route as "$screen"', ({ route, screen }) => {
  expect(getScreenFromStack({ state: { routes: [{ name: 'Home' }, route] } })).toBe(screen);
});
