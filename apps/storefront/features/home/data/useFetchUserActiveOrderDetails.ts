import { useIsShown } from '@platform/useIsShown';
import { dataOf } from '@storefront/shell/api/dataOf';
import { UserDetailsEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { Logger } from '@storefront/shell/Logger';
import { useCallback } from 'react';
import { useActiveOrderTooltipOperations } from './ActiveOrderTooltipContext';

const API_ERRORS = { USER_DETAILS: 'Could not fetch User Details' };

async function fetchUserDetails() {
  const response = await getApiClient().get<{ hasActiveOrder?: boolean }>({ endpoint: UserDetailsEndpoint });
  return dataOf(response, API_ERRORS.USER_DETAILS);
}

/** Asks whether the signed-in shopper has an order under way. */
export function useFetchUserActiveOrderDetails() {
  const isSignedIn = useSignedIn();
  const { setActiveOrder } = useActiveOrderTooltipOperations();
  const isShown = useIsShown();

  const fetch = useCallback(async () => {
    if (!isSignedIn) return;
    try {
      const { hasActiveOrder = false } = await fetchUserDetails();
      if (isShown()) setActiveOrder(hasActiveOrder);
    } catch (error) {
      Logger.recordError(error);
    }
  }, [isSignedIn, setActiveOrder, isShown]);
  return { fetch };
}
