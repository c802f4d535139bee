import { resetData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useCheckoutDetails } from './useCheckoutDetails';

jest.mock('@react-navigation/native', () => ({ useRoute: () => ({}) }));
jest.mock('@storefront/shell/app-state/useAppState', () => ({ useSignedIn: () => true }));

const PROFILE = 'GET /user/profile';
const MEERA = { customer_id: 1001, name: 'Meera' };
const showToast = jest.fn();
const wrapper = ({ children }: { children: ReactNode }) => (
  <ToastContext value={[showToast, () => {}]}>{children}</ToastContext>
);

beforeEach(() => {
  resetData();
  Object.assign(Session.getInstance(), { tid: 't', token: 'token', userId: '1001' });
});

it('misses an email that the profile lacks', async () => {
  serveConsumer({ [PROFILE]: MEERA });
  const { result } = await renderHook(() => useCheckoutDetails('7'), { wrapper });
  await waitFor(() => expect(result.current).toMatchObject({ isComplete: false, readProfile: undefined }));
});

it('calls nothing missing while the profile can’t be read, but has it read before the order', async () => {
  const { answers } = serveConsumer({ [PROFILE]: new Error('no network') });
  const { result } = await renderHook(() => useCheckoutDetails('7'), { wrapper });
  await waitFor(() => expect(result.current.isComplete).toBe(true));
  await act(async () => result.current.readProfile?.());
  expect(showToast).toHaveBeenCalledTimes(1);

  answers[PROFILE] = { ...MEERA, email: 'm@x.example' };
  await act(async () => result.current.readProfile?.());
  expect(result.current).toMatchObject({ email: 'm@x.example', isComplete: true, readProfile: undefined });
  expect(showToast).toHaveBeenCalledTimes(1);
});
