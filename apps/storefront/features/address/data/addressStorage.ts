import { Logger } from '@storefront/shell/Logger';
import { parseJson, storage } from '@storefront/shell/storage';
import type { SavedAddress } from './UserAddresses';

/** What the shopper has added to a saved address that lacked it. */
export type AddressCompletion = {
  postalCode?: string | number | null;
  city?: string;
  state?: string;
};

export type AddressStorageMeta = { addresses: Readonly<Record<string, AddressCompletion>> };

export const _addressStorageKey = '@addressSelectedDetails';

const metaIn = (stored: unknown) =>
  (stored as Partial<AddressStorageMeta> | null)?.addresses ? (stored as AddressStorageMeta) : null;

export const getAddressStorageMeta = async () => metaIn(await storage.getJson(_addressStorageKey));

export async function setAddressStorageMeta(entries: AddressStorageMeta['addresses']) {
  try {
    // Not `getAddressStorageMeta`, which takes a failed read for an empty store: everything stored would be
    // overwritten.
    const stored = metaIn(parseJson(await storage.getItem(_addressStorageKey)));
    await storage.setJson(_addressStorageKey, { addresses: { ...stored?.addresses, ...entries } });
  } catch (error) {
    Logger.recordError(error);
  }
}

export async function removeAddressStorageMeta() {
  try {
    await storage.removeItem(_addressStorageKey);
  } catch (error) {
    Logger.recordError(error);
  }
}

/** The stored details of an address. */
export const completionOf = async ({ id }: SavedAddress) =>
  (await getAddressStorageMeta())?.addresses[Number(id)];
