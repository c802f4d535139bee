import { passTime } from '@storefront/design/testing/passTime';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { type ReactNode, useContext } from 'react';
import { Linking, Share } from 'react-native';
import { NotificationContext } from './NotificationContext';
import { NotificationContextProvider } from './NotificationContextProvider';
import { ToastProvider } from './ToastProvider';
import { useCopyToClipboard } from './useCopyToClipboard';
import { useLinking } from './useLinking';
import { appOfUserAgent, systemOfUserAgent } from './userAgent';
import { useShareCheckForInApp } from './useShareCheckForInApp';
import { useToast } from './useToast';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const clipboard = jest.mocked(setStringAsync);
const wrapper = ({ children }: { children: ReactNode }) => (
  <ToastProvider>
    <NotificationContextProvider>{children}</NotificationContextProvider>
  </ToastProvider>
);
/** Draws a component with the hook, and returns the hook's result. */
const using = async <Result,>(hook: () => Result) => (await renderHook(hook, { wrapper })).result.current;

beforeEach(() => {
  jest.useFakeTimers();
  clipboard.mockClear();
});
afterEach(() => jest.useRealTimers());

describe('the toast', () => {
  it('is replaced by a new one, which has its full time', async () => {
    const [showToast] = await using(useToast);
    await act(async () => showToast('One'));
    await passTime(2000);
    await act(async () => showToast('Two'));
    await passTime(2000);
    expect(screen.queryByText('One')).toBeNull();
    expect(screen.getByText('Two')).toBeTruthy();
    await passTime(600);
    await passTime(200);
    expect(screen.queryByText('Two')).toBeNull();
  });

  it('goes at once with a duration of 0', async () => {
    const [showToast] = await using(useToast);
    await act(async () => showToast('One'));
    await act(async () => showToast('One', 0));
    expect(screen.queryByText('One')).toBeNull();
  });

  it('needs its provider', async () => {
    await expect(renderHook(useToast)).rejects.toThrow('Missing toast context');
  });
});

it('takes the banner away before its press is answered', async () => {
  const { showNotification } = await using(() => useContext(NotificationContext));
  const onPress = jest.fn(() => showNotification({ title: 'Next' }));
  await act(async () => showNotification({ title: 'New message', onPress }));
  await act(async () => fireEvent.press(screen.getByText('New message')));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('New message')).toBeNull();
  expect(screen.getByText('Next')).toBeTruthy();
  await passTime(5000);
  await passTime(200);
  expect(screen.queryByText('Next')).toBeNull();
});

it('opens links of the usual kinds, and says what can’t be opened', async () => {
  const open = await using(useLinking);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValueOnce(undefined);
  await act(() => open('https://lamps.example'));
  expect(screen.queryByText('Could not be opened')).toBeNull();

  await act(() => open('javascript:alert(1)'));
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Could not be opened')).toBeTruthy();

  await passTime(3000);
  openURL.mockRejectedValueOnce(new Error('No mail app'));
  await act(() => open('mailto:help@lamps.example'));
  expect(screen.getByText('Could not be opened')).toBeTruthy();
});

describe('copying', () => {
  it('tells of success and of a failure that has a text', async () => {
    const copy = await using(useCopyToClipboard);
    await act(() => copy({ message: '' }));
    expect(clipboard).not.toHaveBeenCalled();
    await act(() => copy({ message: 'SAVE10', toastText: 'Coupon code copied!' }));
    expect(screen.getByText('Coupon code copied!')).toBeTruthy();
    clipboard.mockRejectedValueOnce('Not allowed');
    await act(() => copy({ message: 'SAVE10' }));
    expect(screen.getByText('Not allowed')).toBeTruthy();
  });

  it.each([
    ['there is no share sheet', new Error('none'), ['link']],
    ['the shopper thinks better of it', Object.assign(new Error(), { name: 'AbortError' }), []],
  ])('stands in for sharing when %s', async (_, failure, copied) => {
    jest.spyOn(Share, 'share').mockRejectedValueOnce(failure);
    const share = await using(useShareCheckForInApp);
    await act(() => share({ message: 'Look' }, {}, 'link'));
    expect(clipboard.mock.calls.flat()).toEqual(copied);
  });
});

it.each([
  ['Mozilla/5.0 (Linux; Android 15; Pixel 9) Chrome/140 Mobile Safari/537.36', 'mobile', 'ANDROID'],
  ['Mozilla/5.0 (Linux; Android 15; wv) Chrome/140 Mobile Safari/537.36', 'Webview', 'ANDROID'],
  ['Mozilla/5.0 (Linux; Android 15; wv) Chrome/140 Instagram 300.0', 'Instagram', 'ANDROID'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_0) Mobile/15E148 [FBAN/FBIOS]', 'Facebook', 'IOS'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_0) AppleWebKit/605 Mobile/15E148', 'Webview', 'IOS'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18_0) Version/18 Mobile/15E148 Safari/604', 'mobile', 'IOS'],
  ['Mozilla/5.0 (Windows Phone 10.0; Android 6.0.1) like iPhone Safari/537', 'mobile', 'WINDOWS'],
  ['', 'mobile', 'UNKNOWN'],
])('reads the browser %s', (userAgent, app, system) => {
  expect([appOfUserAgent(userAgent), systemOfUserAgent(userAgent)]).toEqual([app, system]);
});
