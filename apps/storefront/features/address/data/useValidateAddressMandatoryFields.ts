import { useCallback } from 'react';
import { completionOf } from './addressStorage';
import { hasMandatoryFields } from './completeAddress';
import type { SavedAddress } from './UserAddresses';

/** Returns a function that tells whether an address is complete enough for an order. */
export const useValidateAddressMandatoryFields = () =>
  useCallback(async (address: SavedAddress | null | undefined) => {
    if (!address) return false;
    return hasMandatoryFields(address) || Boolean(await completionOf(address));
  }, []);
