import { useCallback } from 'react';
import { completionOf } from './addressStorage';
import { hasMandatoryFields } from './completeAddress';
import type { SavedAddress } from './UserAddresses';

/** Tells whether an order can go to an address. */
export const useValidateAddressMandatoryFields = () =>
  useCallback(async (address: SavedAddress | null | undefined) => {
    if (!address) return false;
    return hasMandatoryFields(address) || Boolean(await completionOf(address));
  }, []);
