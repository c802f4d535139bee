import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { ADDRESS_LAT_LNG_ID } from '@storefront/shell/constants/common';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { useMemo } from 'react';
import { AddressListResource } from './AddressListResource';
import type { SavedAddress } from './UserAddresses';

const NONE: SavedAddress[] = [];

/** The shopper's addresses for a store; null until they have been fetched. */
export const useAddressList = (storeId: string) => useCachedData(AddressListResource({ storeId })) ?? null;

/** The addresses to choose from: the store's list, or those in its cart. */
export function useAddressListData(storeId: string, fromAddressApi: boolean): SavedAddress[] {
  const ofStore = useAddressList(storeId)?.addresses ?? NONE;
  const ofCart = useCartViewData(storeId)?.addresses ?? NONE;
  return useMemo(
    // A cart may list the shopper's current position among its addresses.
    () => (fromAddressApi ? ofStore : ofCart.filter(({ id }) => id !== ADDRESS_LAT_LNG_ID)),
    [fromAddressApi, ofStore, ofCart],
  );
}
