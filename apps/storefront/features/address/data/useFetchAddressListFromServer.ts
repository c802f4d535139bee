import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { fetchData } from '@storefront/shell/dataCache/dataCache';
import { useCallback } from 'react';
import { AddressListResource } from './AddressListResource';

/** Fetches the addresses that a shopper has for a store; guests have none. */
export function useFetchAddressListFromServer(storeId: string) {
  const signedIn = useSignedIn();
  return useCallback(async () => {
    if (signedIn) await fetchData(AddressListResource({ storeId }));
  }, [signedIn, storeId]);
}
