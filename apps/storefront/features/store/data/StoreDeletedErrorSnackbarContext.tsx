import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useCallback, useMemo, useState } from 'react';

type SnackbarState = { isOpen: boolean; open: () => void; close: () => void };

export const StoreDeletedErrorSnackbarContext = createContext<SnackbarState | null>(null);

export function StoreDeletedErrorSnackbarContextProvider({ children }: { children?: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const state = useMemo(
    () => ({ isOpen, open: () => setIsOpen(true), close: () => setIsOpen(false) }),
    [isOpen],
  );
  return <StoreDeletedErrorSnackbarContext value={state}>{children}</StoreDeletedErrorSnackbarContext>;
}

/**
 * Whether the notice that the open store no longer exists shows, and its setter. Outside of a store it never
 * shows.
 */
export function useStoreDeletedErrorSnackbarHandler(): [isOpen: boolean, setOpen: (open: boolean) => void] {
  const state = use(StoreDeletedErrorSnackbarContext);
  const setOpen = useCallback((open: boolean) => (open ? state?.open() : state?.close()), [state]);
  return [state?.isOpen ?? false, setOpen];
}
