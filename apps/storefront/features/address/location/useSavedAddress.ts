import { useEffect, useEffectEvent } from 'react';
import { type AddressInProgress, useAddressContext } from './AddressContext';

/** A stored address that is being changed; `addressId` is its id on a shop's server. */
type StoredAddress = AddressInProgress & { addressId?: string };

export type SavedAddressSource = {
  addressId?: string;
  resourceGetter?: (addressId: string) => StoredAddress | null | undefined;
};

/**
 * The address being changed, if there is one. A step without any values starts with those of this address.
 */
export function useSavedAddress({ addressId = '', resourceGetter }: SavedAddressSource) {
  const { state, updateState } = useAddressContext();
  const item = resourceGetter?.(addressId) ?? undefined;
  const isMissing = Boolean(item) && !state.lat;
  const seed = useEffectEvent(() => item && updateState(item));
  useEffect(() => {
    if (isMissing) seed();
  }, [isMissing]);
  return item;
}
