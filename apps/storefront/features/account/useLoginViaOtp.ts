import { loadConfigInfoFromServer } from '@storefront/shell/config-info/configInfo';
import { useGetSession } from '@storefront/shell/config-info/SessionContext';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { Session } from '@storefront/shell/Session';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useCallback } from 'react';
import { AuthService } from './data/AuthService';
import { useLoadUserData } from './useLoadUserData';

/** Signs the shopper in by the one-time password that was sent to the number. Fails when the server refuses it. */
export function useLoginViaOtp() {
  const { setConfigInfo } = useGetSession();
  const loadUserData = useLoadUserData();

  return useCallback(
    async (otp: string, reload = true) => {
      const login = await AuthService.verifyOtp(otp);
      if (!login?.customer_id) throw new Error(GENERIC_ERROR_MESSAGE);

      const session = Session.getInstance();
      if (login.token) {
        session.userId = login.customer_id;
        session.token = login.token;
        session.userName = login.name ?? null;
      }
      if (session.tid && !isPlatform('web')) loadConfigInfoFromServer(setConfigInfo);
      loadUserData({ ...login, id: login.customer_id }, reload);
    },
    [setConfigInfo, loadUserData],
  );
}
