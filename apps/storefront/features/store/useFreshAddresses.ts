import { useFocusEffect } from '@react-navigation/native';
import { AddressListResource } from '@storefront/features/address/data/AddressListResource';
import { useFetchAddressListFromServer } from '@storefront/features/address/data/useFetchAddressListFromServer';
import { invalidate } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { useCallback } from 'react';
import { useStoreInfo } from './data/StoreContext';

/** Loads the addresses again on each visit, as another screen may have changed them. */
export function useFreshAddresses() {
  const store = useStoreInfo();
  const fetchAddresses = useFetchAddressListFromServer(store.storeId);
  useFocusEffect(
    useCallback(() => {
      if (!store.address) return;
      invalidate(AddressListResource({ storeId: store.storeId }));
      fetchAddresses().catch(Logger.recordError);
    }, [store, fetchAddresses]),
  );
}
