import { AuthService } from '@storefront/features/account/data/AuthAPIService';
import type { UserRecord } from '@storefront/shell/app-state/appState';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { Session } from '@storefront/shell/Session';

/**
 * Proves by the one-time password who the shopper is. Later requests are that shopper's; the app itself isn't yet, for
 * that would draw the cart anew under the sheet.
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
