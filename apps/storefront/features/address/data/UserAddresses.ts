import { dataOf } from '@storefront/shell/api/dataOf';
import { AddressEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { wasRefused } from '@storefront/shell/api/wasRefused';
import { refresh } from '@storefront/shell/dataCache/dataCache';
import { defineEndpoint } from '@storefront/shell/dataCache/defineEndpoint';
import { Logger } from '@storefront/shell/Logger';

/** A saved delivery address of the shopper's; any text may be missing. */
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
  /** Only set when the addresses were requested for a store. */
  serviceabilityType?: string;
};

/** A new address in the server's format. */
export type NewAddress = {
  defaultAddress: boolean;
  lat: string;
  lng: string;
  instructions: string;
  address: string;
  annotation: string;
  landmark: string;
  locality: string;
  city: string;
  state: string;
  country: string;
  postalCode: string;
  formattedAddress: string;
  addressLine2: string;
};

export const SAVE_FAILURE = 'Sorry, unable to save the details. Please try again in a few minutes';

/** An answer got lost: the address may have been saved. */
let isInDoubt = false;
/** The last request. The shopper may have left the form before its answer, and filled it in again. */
let last: { door: string; answer: Promise<SavedAddress> } | undefined;

/**
 * Saves an address. After a lost or late answer, it first looks whether the shopper's list already has it, so
 * as not to save it twice.
 */
export async function createAddressApi({ payload }: { payload: NewAddress }) {
  const { address, annotation, lat, lng } = payload;
  const door = JSON.stringify([address, annotation, lat, lng]);
  const isRepeated = last?.door === door;
  if (isRepeated) await last?.answer.catch(() => {});
  const known = (isInDoubt || isRepeated) && (await findSaved(payload));
  isInDoubt = false;
  const answer = known ? Promise.resolve(known) : send(payload);
  last = { door, answer };
  const created = await answer;
  void refresh(UserAddresses());
  return created;
}

async function send(payload: NewAddress): Promise<SavedAddress> {
  try {
    const response = await getApiClient().post<SavedAddress>({ endpoint: AddressEndpoint, body: payload });
    return dataOf(response, SAVE_FAILURE);
  } catch (failure) {
    if (wasRefused(failure)) throw failure;
    isInDoubt = true;
    const saved = await findSaved(payload).catch(Logger.recordError);
    if (!saved) throw failure;
    isInDoubt = false;
    return saved;
  }
}

async function findSaved({ address, annotation, lat, lng }: NewAddress) {
  const saved = await getAddressesApi();
  return saved.find(
    one =>
      one.address === address &&
      Number(one.lat) === Number(lat) &&
      Number(one.lng) === Number(lng) &&
      [one.displayName, ...(one.tags ?? []), ...(one.annotations ?? [])].includes(annotation),
  );
}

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
