import { useNavigation } from '@react-navigation/native';
import { useAuthHandler } from '@storefront/features/account/useAuthHandler';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useAccountChip } from './useAccountChip';

jest.mock('@react-navigation/native');
jest.mock('@storefront/features/account/useAuthHandler');
const navigate = jest.fn();
jest.mocked(useNavigation).mockReturnValue({ navigate });
const openLogin = jest.fn();
jest.mocked(useAuthHandler).mockReturnValue([false, openLogin]);
const clicked = jest.spyOn(Analytics, 'clickEvent').mockImplementation();
const refreshHostHome = jest.spyOn(BrenzoRNModule.getInstance(), 'forceRefreshHomeScreen');

const chipOf = async (user: { id: string; name?: string } | null) => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <AppStateContext value={{ user }}>{children}</AppStateContext>
  );
  return (await renderHook(useAccountChip, { wrapper })).result.current;
};

it('leads a guest to the login and a shopper to the account; only the first chip ever refreshes the host', async () => {
  const guest = await chipOf(null);
  expect(guest.initial).toBeNull();
  guest.press();
  expect(openLogin).toHaveBeenCalledWith(true);
  expect(clicked).not.toHaveBeenCalled();

  const shopper = await chipOf({ id: '7', name: 'meera' });
  expect(shopper.initial).toBe('M');
  shopper.press();
  expect(navigate).toHaveBeenCalledWith('DorivMyAccount');
  expect((await chipOf({ id: '7', name: ' ' })).initial).toBe('D');
  expect(refreshHostHome).toHaveBeenCalledTimes(1);
});
