import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { useCallback } from 'react';
import { AuthService } from '../../data/AuthAPIService';
import { useLoadUserData } from '../../useLoadUserData';

/** Signs the shopper in by the one-time password that was sent to the number. Fails when the server refuses it. */
export function useLoginViaOtp() {
  const loadUserData = useLoadUserData();

  return useCallback(
    async (otp: string, reload = true) => {
      const login = await AuthService.verifyOtp(otp);
      if (!login?.customer_id) throw new Error(GENERIC_ERROR_MESSAGE);
      loadUserData({ ...login, id: login.customer_id }, reload);
    },
    [loadUserData],
  );
}
