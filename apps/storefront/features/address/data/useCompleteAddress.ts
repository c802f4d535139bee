import { useMemo } from 'react';
import { getFormattedAddress } from './getFormattedAddress';
import type { SavedAddress } from './UserAddresses';

/** The address in one line; empty when there is none. */
export const useCompleteAddress = (address: SavedAddress | null | undefined) =>
  useMemo(() => (address ? getFormattedAddress(address) : ''), [address]);
