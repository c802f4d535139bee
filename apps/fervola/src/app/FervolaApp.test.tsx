import '@fervola/testing/host';

import {
  currentLocationVariable,
  favouriteDictionaryVariable,
  isLoggedInVariable,
  lastPaymentsDataVariable,
} from '@fervola/graphql/clientState';
import { getStorageData } from '@fervola/graphql/deviceStorage';
import { graphQLCache } from '@fervola/graphql/graphQLCache';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import type { HostProps } from '@fervola/shell/HostProps';
import { goBack, navigateToScreen } from '@fervola/shell/navigation';
import { navigationRef } from '@fervola/shell/navigationRef';
import { showToast } from '@fervola/shell/toast';
import { serveGraphQL } from '@fervola/testing/graphQLServer';
import { emitHostEvent, host } from '@fervola/testing/host';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter, Linking, Text } from 'react-native';
import { FervolaApp } from './FervolaApp';

const hostProps: HostProps = {
  brenzoHeaders: { appVersion: '9', token: 't1', userId: 'u1', tid: 'tid1' },
  buildConfig: { mervanProxyUrl: 'http://server/', mervanUserId: 'm1' },
  mervanFlags: { delayedSplashEnabled: true, combinedInventoryXpEnabled: 'Combined-Inv-RN-Default' },
};
const place = { latitude: 12, longitude: 77, areaName: 'Indiranagar', city: 'Bengaluru' };

const appConfig = (members: object) => () => ({
  data: {
    appConfig: {
      __typename: 'AppConfigResponse',
      assets: null,
      disabledScreens: null,
      localization: null,
      isFilterSticky: null,
      dlsColorMapping: null,
      isFavouriteEnabled: null,
      rxAutoScrollEnabled: null,
      disabledNrEvents: null,
      offersAutoScroll: null,
      durationForShortcut: null,
      showPaymentShortcut: null,
      searchDebounceValue: null,
      searchNativeDeeplink: null,
      minRxCustomerDistance: null,
      ...members,
    },
  },
});

const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const open = (props: HostProps = {}) => render(<FervolaApp {...hostProps} {...props} />);

beforeEach(async () => {
  jest.clearAllMocks();
  await graphQLCache.reset();
  host.fetchCurrentLocation.mockImplementation(answer => answer(place));
  serveGraphQL({ appConfig: appConfig({}) });
});

it('goes home without a link, and lets go of the splash once', async () => {
  await open();
  await waitFor(() => expect(routes()).toEqual(['Home']));
  await waitFor(() => expect(host.hideSplashScreen).toHaveBeenCalledTimes(1));
  expect(AppGlobals.mervanId).toBe('m1');
});

it('has the host draw dark symbols above white pages, at each start anew', async () => {
  const { unmount } = await open();
  await waitFor(() => expect(routes()).toEqual(['Home']));
  await act(() => navigateToScreen(AppRoutes.OnboardingScreen.OnboardingMain));
  await waitFor(() => expect(host.toggleStatusBar).toHaveBeenCalledWith(true));
  await waitFor(() => expect(host.toggleStatusBar).toHaveBeenLastCalledWith(false));
  await unmount();

  host.toggleStatusBar.mockClear();
  await open();
  expect(host.toggleStatusBar).toHaveBeenLastCalledWith(false);
});

it('works with a host that knows nothing yet, and follows it once it does', async () => {
  currentLocationVariable({});
  host.fetchCurrentLocation.mockImplementation(answer => answer(null));
  const requests = serveGraphQL({ appConfig: appConfig({}) });
  const nothing = { brenzoHeaders: null, mervanFlags: null, deeplinkInfo: null, lastPaymentData: null };
  await open(nothing as unknown as HostProps);
  await screen.findByTestId('searchBarTestID');

  const resume = (mervanLocation: typeof place | null) =>
    act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', { mervanHeaders: null, mervanLocation }));
  await resume(null);
  await resume(place);
  expect(await screen.findByText('Indiranagar')).toBeTruthy();
  await waitFor(() => expect(requests.map(({ operationName }) => operationName)).toContain('homeBase'));
  await resume(null);
  expect(screen.getByText('Indiranagar')).toBeTruthy();
});

it('follows a link that comes before the first screen', async () => {
  // Until the host tells the place, the screens wait for a moment.
  host.fetchCurrentLocation.mockImplementation(() => {});
  await open();
  await act(() => emitHostEvent('DEEPLINK_INFO_EVENT', 'dovezuzavozo://details/13'));
  await waitFor(() => expect(routes()?.at(-1)).toBe('Details'));
});

it('follows its link, also when the host opens it with the same one again', async () => {
  const deeplinkInfo = 'dovezuzavozo://details/12/true';
  for (let time = 0; time < 2; time++) {
    const { unmount } = await open({ deeplinkInfo });
    await waitFor(() => expect(routes()).toEqual(['InitApp', 'Details']));
    await act(() => emitHostEvent('DEEPLINK_INFO_EVENT', deeplinkInfo));
    expect(routes()).toEqual(['InitApp', 'Details']);
    await waitFor(() => expect(host.hideSplashScreen).toHaveBeenCalledTimes(time + 1));

    await act(() => emitHostEvent('DEEPLINK_INFO_EVENT', 'dovezuzavozo://details/13'));
    expect(routes()).toEqual(['InitApp', 'Details', 'Details']);
    await act(() => emitHostEvent('DEEPLINK_INFO_EVENT', deeplinkInfo));
    expect(routes()).toEqual(['InitApp', 'Details']);
    await unmount();
  }
});

it.each([
  { name: 'an opening above another one', ends: 'newer', left: ['Home'] },
  { name: 'one that is opened again before it ends', ends: 'older', left: ['InitApp', 'Details'] },
])('works on after $name', async ({ ends, left }) => {
  const older = await open();
  await waitFor(() => expect(routes()).toEqual(['Home']));
  const newer = await open({ deeplinkInfo: 'dovezuzavozo://details/12' });
  await waitFor(() => expect(routes()).toEqual(['InitApp', 'Details']));

  const [ending, staying] = ends === 'newer' ? [newer, older] : [older, newer];
  await ending.unmount();
  expect(routes()).toEqual(left);
  await act(() => showToast('Booked'));
  expect(staying.getByText('Booked')).toBeTruthy();
  await act(() => BottomSheetUtils.openModal(<Text>Your bill</Text>));
  expect(staying.getByText('Your bill')).toBeTruthy();
  await act(() => emitHostEvent('DEEPLINK_INFO_EVENT', 'dovezuzavozo://details/13'));
  expect(routes()).toEqual([...left, 'Details']);
});

it('turns no page of another opening above it, and follows no link in its stead', async () => {
  let refuse = () => {};
  const refusal = new Promise<object>(resolve => {
    refuse = () => resolve({ status: 500 });
  });
  serveGraphQL({ appConfig: appConfig({}), onboardingInfo: () => refusal });
  jest
    .spyOn(Linking, 'addEventListener')
    .mockImplementation((name, listener) => DeviceEventEmitter.addListener(name, listener));
  await open({ deeplinkInfo: 'dovezuzavozo://onboarding' });
  await waitFor(() => expect(routes()).toEqual(['InitApp', 'Onboarding']));
  const above = await open({ deeplinkInfo: 'dovezuzavozo://details/12' });
  await waitFor(() => expect(routes()).toEqual(['InitApp', 'Details']));

  await act(async () => refuse());
  await act(() => DeviceEventEmitter.emit('url', { url: 'dovezuzavozo://gallery/12/false' }));
  expect(routes()).toEqual(['InitApp', 'Details', 'GalleryAndMenu']);
  await above.unmount();
  // The failed page leads home only now.
  await waitFor(() => expect(routes()).toEqual(['Home']));
});

it('leaves the back key on its home to the host, not to an app beneath', async () => {
  const goBackBeneath = jest.fn(() => true);
  const beneath = BackHandler.addEventListener('hardwareBackPress', goBackBeneath);
  const leave = jest.spyOn(BackHandler, 'exitApp');
  await open();
  await waitFor(() => expect(routes()).toEqual(['Home']));
  await act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(leave).toHaveBeenCalledTimes(1);
  expect(goBackBeneath).not.toHaveBeenCalled();
  beneath.remove();
});

it('leads home from its link once another opening above it has ended', async () => {
  const deeplinkInfo = 'dovezuzavozo://details/12';
  await open({ deeplinkInfo });
  await waitFor(() => expect(routes()).toEqual(['InitApp', 'Details']));
  const above = await open({ deeplinkInfo });
  await waitFor(() => expect(routes()).toEqual(['InitApp', 'Details']));
  await above.unmount();
  await act(() => goBack());
  await waitFor(() => expect(routes()).toEqual(['Home']));
});

it.each(['dovezuzavozo://unheard-of', 'brenzo://profile'])(
  'goes home when %s opens none of its screens',
  async deeplinkInfo => {
    await open({ deeplinkInfo });
    await waitFor(() => expect(routes()).toEqual(['Home']));
  },
);

it('has only the link’s screen where the host draws the home', async () => {
  await open({
    deeplinkInfo: 'dovezuzavozo://details/12/true',
    mervanFlags: { isHomePageNativeEnabled: true },
  });
  await waitFor(() => expect(routes()).toEqual(['Details']));
});

it('takes over a new session on resume, over the headers of the start', async () => {
  const all = serveGraphQL({ appConfig: appConfig({ isFilterSticky: true }) });
  const requests = () => all.filter(({ operationName }) => operationName === 'appConfig');
  await open({ lastPaymentData: '{"orderId":"7","restaurantName":"Olive"}' });
  await waitFor(() => expect(requests()).toHaveLength(1));
  expect(await getStorageData('recentPayment')).toContain('Olive');
  favouriteDictionaryVariable({ 7: true });

  // Only the latitude differs: neither user nor place has changed.
  const sameUser = { token: 't1', userId: 'u1' };
  await act(() =>
    emitHostEvent('FERVOLA_ONRESUME_EVENT', {
      mervanHeaders: sameUser,
      mervanLocation: { ...place, latitude: 13 },
    }),
  );
  await act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', { mervanHeaders: null }));
  await act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', null));
  expect(requests()).toHaveLength(1);
  expect(isLoggedInVariable()).toBe(true);

  await act(() =>
    emitHostEvent('FERVOLA_ONRESUME_EVENT', {
      mervanHeaders: { token: 't2', userId: 'u2' },
      mervanLocation: place,
    }),
  );
  await waitFor(() => expect(requests()).toHaveLength(2));
  const headers = requests()[1]?.headers;
  expect(headers).toMatchObject({ token: 't2', userid: 'u2', appversion: '9', lat: '12', longitude: '77' });
  expect(headers).not.toHaveProperty('tid');
  expect(favouriteDictionaryVariable()).toEqual({});
  expect(lastPaymentsDataVariable()).toBeUndefined();
  expect(await getStorageData('recentPayment')).toBeNull();
});

it('leaves a sheet behind with its screen, and with its diner unless that was a guest', async () => {
  const resumeAs = (token: string) =>
    act(() =>
      emitHostEvent('FERVOLA_ONRESUME_EVENT', {
        mervanHeaders: { token, userId: token },
        mervanLocation: place,
      }),
    );
  const openSheet = () => act(() => BottomSheetUtils.openModal(<Text>Your bill</Text>));
  const sheet = () => screen.queryByText('Your bill');
  await open({ brenzoHeaders: { token: '' } });
  await waitFor(() => expect(routes()).toEqual(['Home']));

  await openSheet();
  await resumeAs('meera');
  expect(sheet()).toBeTruthy();
  await resumeAs('arjun');
  expect(sheet()).toBeNull();

  await openSheet();
  await act(() => emitHostEvent('DEEPLINK_INFO_EVENT', 'dovezuzavozo://details/12'));
  expect(sheet()).toBeNull();
});

it('offers the short way to pay only when no sheet is open', async () => {
  host.enableFervolaLiteMode.mockResolvedValue(true);
  await open();
  await waitFor(() => expect(routes()).toEqual(['Home']));
  const resume = () => act(() => emitHostEvent('FERVOLA_ONRESUME_EVENT', null));
  await act(() => BottomSheetUtils.openModal(<Text>Your bill</Text>));
  await resume();
  expect(screen.getByText('Your bill')).toBeTruthy();

  await act(() => BottomSheetUtils.closeModal());
  await waitFor(() => expect(BottomSheetUtils.isModalOpen()).toBe(false));
  await resume();
  expect(await screen.findByText('Yes, I want to Quick Pay')).toBeTruthy();
  host.enableFervolaLiteMode.mockReset();
});

it('refuses screens that the server has switched off', async () => {
  serveGraphQL({ appConfig: appConfig({ disabledScreens: { DealCart: true } }) });
  await open();
  await waitFor(() => expect(AppGlobals.disabledScreens).toEqual({ DealCart: true }));
  await act(() => navigateToScreen('DealCart'));
  expect(routes()).toEqual(['Home']);
  expect(screen.getByText('Currently data is not available')).toBeTruthy();
});
