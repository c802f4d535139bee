import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContext } from '@react-navigation/native';
import { AppEvent, AppEventTypes } from '@storefront/shell/AppEvent';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { useAppState } from '@storefront/shell/app-state/useAppState';
import { readData, resetData, writeData } from '@storefront/shell/dataCache/dataCache';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { Session } from '@storefront/shell/Session';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, ReactNode } from 'react';
import { Dimensions, NativeModules } from 'react-native';
import { ANONYMOUS_USER, User } from './data/User';
import { useAuthHandler } from './useAuthHandler';
import { useLogout } from './useLogout';

const session = Session.getInstance();
const navigation = {
  navigate: jest.fn(),
  setParams: jest.fn(),
  isFocused: () => true,
  addListener: () => () => {},
  getParent() {},
};
const host = { openLogin: jest.fn() };

const wrapper = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
    <AppStateContainer>{children}</AppStateContainer>
  </NavigationContext>
);

const drawAccount = () =>
  renderHook(
    () => {
      const [isOpen, openLogin] = useAuthHandler();
      return { isOpen, openLogin, logout: useLogout(), user: useAppState().user };
    },
    { wrapper },
  );

beforeEach(() => {
  jest.clearAllMocks();
  session.clear();
  resetData();
  delete NativeModules.BrenzoRNModule;
});

describe('with a host', () => {
  const login = { userId: 42, token: 'token', tid: 'tid', sid: 'sid' };

  it.each([
    { name: undefined, kept: null },
    { name: 'Meera', kept: 'Meera' },
  ])('takes the shopper from the host, at once and whole, and keeps them: $name', async ({ name, kept }) => {
    NativeModules.BrenzoRNModule = host;
    session.userName = 'Somebody before';
    writeData(User(), ANONYMOUS_USER);
    const { result } = await drawAccount();

    await act(() => result.current.openLogin(true, { redirectPath: 'cart' }));
    expect(navigation.setParams).not.toHaveBeenCalled();
    await act(() => host.openLogin.mock.lastCall[0]({ ...login, userName: name }));

    expect(result.current.user).toEqual({ id: '42', name: name ?? '', token: 'token' });
    expect([session.userId, session.token, session.tid, session.userName]).toEqual([
      '42',
      'token',
      'tid',
      kept,
    ]);
    expect(readData(User())).toBeUndefined();
    await new Promise(resolve => setTimeout(resolve, 5));
    const stored = await AsyncStorage.getItem('@doriv_sessionDetails');
    expect(JSON.parse(stored ?? '')).toMatchObject({ userId: '42', token: 'token', userName: kept });
  });

  it.each([undefined, null, { ...login, tid: '' }, { ...login, token: '' }])(
    'leaves all as it was when the login gave %j',
    async answer => {
      NativeModules.BrenzoRNModule = host;
      const { result } = await drawAccount();
      await act(() => result.current.openLogin(true));
      await act(() => host.openLogin.mock.lastCall[0](answer));
      expect(result.current.user).toBeNull();
      expect(session.token).toBeNull();
    },
  );
});

describe('without a host', () => {
  it.each([
    [undefined, { screen: 'Login' }],
    ['/', { screen: 'Login' }],
    ['cart', { screen: 'Login', params: { redirectPath: '/cart' } }],
  ])('opens the login screen, to come back to %s', async (redirectPath, params) => {
    const { result } = await drawAccount();
    await act(() => result.current.openLogin(true, { redirectPath }));
    expect(navigation.navigate.mock.calls).toEqual([['Auth', params]]);
    expect(navigation.setParams).toHaveBeenCalledTimes(redirectPath === 'cart' ? 1 : 0);
  });

  it('opens and closes the card on a large screen', async () => {
    const { result } = await drawAccount();
    const { window, screen } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
    await act(() => Dimensions.set({ window: { ...window, width: 1200 }, screen }));
    await act(() => result.current.openLogin(true));
    expect(result.current.isOpen).toBe(true);
    await act(() => result.current.openLogin(false));
    expect(result.current.isOpen).toBe(false);
    expect(navigation.navigate).not.toHaveBeenCalled();
    await act(() => Dimensions.set({ window, screen }));
  });
});

it('logs out everywhere, and tells once that is done', async () => {
  Object.assign(session, { tid: 'tid', token: 'token', userId: '42' });
  writeData(User(), { ...ANONYMOUS_USER, id: '42' });
  RecentDorivTracker.getInstance().add('s1');
  const { result } = await drawAccount();
  expect(result.current.user?.id).toBe('42');

  const seen = jest.fn(() => [session.token, readData(User())]);
  const stop = AppEvent.listen(AppEventTypes.SESSION_EXPIRED, seen);
  await act(() => result.current.logout());
  stop();

  expect(seen.mock.results).toEqual([{ type: 'return', value: [null, undefined] }]);
  expect(result.current.user).toBeNull();
  expect(RecentDorivTracker.getInstance().get()).toEqual([]);
});
