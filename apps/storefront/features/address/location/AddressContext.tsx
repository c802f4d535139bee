import { createContext } from '@storefront/shell/createContext';
import { useSessionState } from '@storefront/shell/useSessionState';
import { type ReactNode, useContext, useMemo } from 'react';
import type { SavedAddress } from '../data/UserAddresses';
import { EmptyFunction } from './EmptyFunction';

/** An address that is being entered; each step adds its part. */
export type AddressInProgress = Partial<SavedAddress> & {
  lat?: string | number;
  lng?: string | number;
  postalCode?: string | number;
  googleLocationTitle?: string;
  googleStreetAddress?: string;
  annotation?: string;
  landmark?: string;
  instructions?: string;
  defaultAddress?: boolean;
};

type AddressState = {
  state: AddressInProgress;
  /** Merges these fields into the address. */
  updateState: (partial: AddressInProgress) => void;
  resetAddressState: () => void;
};

export const AddressContext = createContext<AddressState>({
  state: {},
  updateState: EmptyFunction,
  resetAddressState: EmptyFunction,
});

export const useAddressContext = () => useContext(AddressContext);

export function AddressContextProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useSessionState<AddressInProgress>({});
  const value = useMemo(
    () => ({
      state,
      updateState: (partial: AddressInProgress) => setState(current => ({ ...current, ...partial })),
      resetAddressState: () => setState({}),
    }),
    [state, setState],
  );
  return <AddressContext.Provider value={value}>{children}</AddressContext.Provider>;
}
