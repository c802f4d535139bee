import '@fervola/testing/host';

import { host } from '@fervola/testing/host';
import { Linking } from 'react-native';
import { AppGlobals } from './AppGlobals';
import { handleNavigation } from './handleNavigation';
import { navigateToScreen, pushToScreen, resetNavigation, resetNavigationToHome } from './navigation';

jest.mock('./navigation');

beforeEach(() => {
  jest.clearAllMocks();
  AppGlobals.currentScreen = 'Home';
  AppGlobals.currentDeeplink = '';
  AppGlobals.isRestaurantDetailNativeEnabled = false;
});

it('opens the screen that a link names, with the texts of its path and query', () => {
  handleNavigation('dovezuzavozo://details/12/true?a=1', undefined, undefined, false, { a: 2 });
  expect(navigateToScreen).toHaveBeenCalledWith(
    'Details',
    { screen: 'Details', restaurantID: '12', isExpressPayment: 'true', a: 2 },
    undefined,
  );
});

it('opens search inside its host screen', () => {
  handleNavigation('dovezuzavozo://exploration/cuisine/thai');
  expect(navigateToScreen).toHaveBeenCalledWith(
    'SearchMain',
    { screen: 'SearchExploration', type: 'cuisine', query: 'thai' },
    undefined,
  );
});

it('pushes another link to the screen in view, and navigates for the same one', () => {
  AppGlobals.currentScreen = 'Details';
  const link = 'dovezuzavozo://details/12/true';
  handleNavigation(link);
  expect(pushToScreen).toHaveBeenCalledTimes(1);
  handleNavigation(link);
  handleNavigation('dovezuzavozo://details/13/true', undefined, undefined, true);
  expect(pushToScreen).toHaveBeenCalledTimes(1);
  expect(navigateToScreen).toHaveBeenCalledTimes(2);
});

it('opens other results on top of those in view, whoever sends the link', () => {
  AppGlobals.currentScreen = 'SearchExploration';
  handleNavigation('dovezuzavozo://exploration/cuisine/thai', undefined, undefined, true);
  expect(pushToScreen).toHaveBeenCalledTimes(1);
  expect(navigateToScreen).not.toHaveBeenCalled();
});

it('makes the screen the only one when the diner came from a native screen', () => {
  handleNavigation('dovezuzavozo://details/12/true?isNativeNavigated=true&trackingId=t');
  expect(resetNavigation).toHaveBeenCalledWith({
    index: 0,
    routes: [{ name: 'Details', params: expect.objectContaining({ restaurantID: '12' }) }],
  });
  expect(AppGlobals).toMatchObject({ isNativeNavigated: true, globalSearchTrackingId: 't' });
});

it('hands restaurant pages to a host that draws them itself', () => {
  AppGlobals.isRestaurantDetailNativeEnabled = true;
  handleNavigation('dovezuzavozo://details/12/true');
  expect(host.launchDeeplink).toHaveBeenCalledWith('dovezuzavozo://details/12/true');
  expect(navigateToScreen).not.toHaveBeenCalled();
});

it.each([
  'dovezuzavozo://settleMyBill',
  'dovezuzavozo://constructor',
  'dovezuzavozo://changeLocation?x=1',
  'dovezuzavozo://home?scrollTo=offers',
  '',
])('stays where it is for "%s"', link => {
  handleNavigation(link);
  for (const move of [navigateToScreen, pushToScreen, resetNavigation, host.launchDeeplink]) {
    expect(move).not.toHaveBeenCalled();
  }
});

it('resets the stack for links that ask for it', () => {
  handleNavigation('brenzo://DealCart/resetNavigation');
  expect(resetNavigation).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'DealCart' }] });
  handleNavigation('brenzo://Home/resetNavigation');
  expect(resetNavigationToHome).toHaveBeenCalled();
});

it('gives telephone links to the phone and all others to the host', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  handleNavigation('tel:123');
  handleNavigation('brenzo://profile');
  await Promise.resolve();
  expect(openURL.mock.calls).toEqual([['tel:123']]);
  expect(host.launchDeeplink.mock.calls).toEqual([['brenzo://profile']]);
});
