import { AuthService } from '@storefront/features/account/data/AuthAPIService';
import type { UserRecord } from '@storefront/shell/app-state/appState';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { Session } from '@storefront/shell/Session';

/**
 * Verifies the shopper by a one-time password. Later requests are made as that shopper, but the app isn't
 * signed in yet, as that would redraw the cart under the sheet.
 */
export const useGuestLoginViaOtp =
  () =>
  async (otp: string): Promise<UserRecord> => {
    const login = await AuthService.verifyOtp(otp);
    if (!login?.customer_id) throw new Error(GENERIC_ERROR_MESSAGE);
    const { customer_id, token, name } = login;
    if (token) {
      const session = Session.getInstance();
      session.userId = String(customer_id);
      session.token = token;
      session.userName = name ?? null;
    }
    return { ...login, id: customer_id };
  };
