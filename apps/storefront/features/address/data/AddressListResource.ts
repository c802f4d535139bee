import { dataOf } from '@storefront/shell/api/dataOf';
import { AddressListEndpoint } from '@storefront/shell/api/endpoints';
import { fillEndpoint } from '@storefront/shell/api/fillEndpoint';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import type { SavedAddress } from './UserAddresses';

type Store = { storeId: string };

export async function fetchUserAddresses({ storeId }: Store) {
  const response = await getApiClient().get<SavedAddress[]>({
    endpoint: fillEndpoint(AddressListEndpoint, { storeId }),
  });
  return { addresses: readRecords(dataOf(response, 'Could not fetch the addresses')) };
}

/** The shopper's addresses, each with whether this store delivers there. */
export const AddressListResource = defineEndpoint({
  name: 'AddressListResource',
  key: ({ storeId }: Store) => `address-list/${storeId}`,
  fetch: fetchUserAddresses,
});
