import { dataOf } from '@storefront/shell/api/dataOf';
import { AddressEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';

/** A delivery address of the shopper's; any text may be missing. */
export type SavedAddress = {
  id: number | string;
  displayName?: string;
  tags?: string[];
  annotations?: string[];
  address?: string;
  addressLine2?: string;
  formattedAddress?: string;
  city?: string;
  state?: string;
  postalCode?: string | number;
  lat?: string | number;
  lng?: string | number;
  /** Set where the addresses were asked for with a store. */
  serviceabilityType?: string;
};

export async function getAddressesApi() {
  const response = await getApiClient().get<SavedAddress[]>({ endpoint: AddressEndpoint });
  return readRecords(
    dataOf(response, 'Sorry, unable to fetch the details. Please try again in a few minutes'),
  );
}

export const UserAddresses = defineEndpoint({
  name: 'UserAddresses',
  key: () => 'user-addresses',
  fetch: getAddressesApi,
});
