import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { UserService } from '../../data/UserAPIService';
import { useLogout } from '../../useLogout';
import { useSaveName } from './useSaveName';

const showToast = jest.fn();
const updateUser = jest.spyOn(UserService, 'updateUser');

const wrapper = ({ children }: { children: ReactNode }) => (
  <AppStateContainer>
    <ToastContext value={[showToast, jest.fn()]}>{children}</ToastContext>
  </AppStateContainer>
);

const draw = () =>
  renderHook(
    ({ typed }: { typed: string | null }) => {
      useSaveName(typed, null);
      return { shopper: useUserInfo(), logout: useLogout() };
    },
    { wrapper, initialProps: { typed: null } },
  );

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  resetData();
  updateUser.mockResolvedValue({});
  jest.spyOn(UserService, 'fetchUser').mockResolvedValue({ customer_id: 7, name: 'Asha Rao' });
  Object.assign(Session.getInstance(), { tid: 'tid', token: 'token', userId: '7', userName: 'Asha' });
});
afterEach(() => jest.useRealTimers());

it('sends what was typed once the shopper pauses, and the app follows', async () => {
  const { result, rerender } = await draw();
  for (const typed of ['Asha R', 'Asha Ra', 'Asha Rao']) {
    await rerender({ typed });
    await wait(900);
  }
  expect(updateUser).not.toHaveBeenCalled();
  await wait(100);
  expect(updateUser.mock.calls).toEqual([[{ name: 'Asha Rao' }]]);
  // The shopper stays signed in even when the profile hasn't been read yet.
  expect(result.current.shopper).toMatchObject({ id: '7', name: 'Asha Rao' });
});

it('sends a waiting name when the page closes, and then keeps a failure to itself', async () => {
  const { rerender, unmount } = await draw();
  await rerender({ typed: '' });
  updateUser.mockRejectedValue(new Error());
  await unmount();
  await wait(5000);
  expect(updateUser.mock.calls).toEqual([[{ name: '' }]]);
  expect(showToast).not.toHaveBeenCalled();
});

it('never lets an earlier name arrive last', async () => {
  const { rerender } = await draw();
  updateUser.mockImplementationOnce(() => new Promise((_, fail) => setTimeout(fail, 3000)));
  await rerender({ typed: 'A' });
  await wait(1000);
  await rerender({ typed: 'B' });
  await wait(2000);
  expect(updateUser).toHaveBeenCalledTimes(1);
  await wait(1000);
  expect(updateUser).toHaveBeenLastCalledWith({ name: 'B' });
  expect(showToast).toHaveBeenCalledWith('Failed to update the name');
});

it('leaves a shopper signed out who logged out meanwhile, and drops the name that waited', async () => {
  const { result, rerender } = await draw();
  updateUser.mockImplementationOnce(() => new Promise(done => setTimeout(done, 500)));
  await rerender({ typed: 'Asha Rao' });
  await wait(1000);
  await rerender({ typed: 'Asha Rao Iyer' });
  await act(() => result.current.logout());
  await wait(1000);
  expect(result.current.shopper).toBeNull();
  expect(updateUser).toHaveBeenCalledTimes(1);
});
