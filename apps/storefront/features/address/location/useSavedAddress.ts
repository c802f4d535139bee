import { useEffect, useEffectEvent } from 'react';
import { type AddressInProgress, useAddressContext } from './AddressContext';

/** A stored address that is being changed; `addressId` is how a shop's server calls it. */
type StoredAddress = AddressInProgress & { addressId?: string };

export type SavedAddressSource = {
  addressId?: string;
  resourceGetter?: (addressId: string) => StoredAddress | null | undefined;
};

/** The address being changed, if there is one. A step that begins with nothing begins with it. */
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
