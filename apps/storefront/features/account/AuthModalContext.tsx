import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useMemo, useState } from 'react';

type AuthModalState = {
  isOpen: boolean;
  open: () => void;
  close: () => void;
  /** What can draw the card, the innermost last; it changes in place. */
  places: string[];
};

/** Whether the login stands open as a card over the screen. */
export const AuthModalContext = createContext<AuthModalState | null>(null);

export function AuthModalContextProvider({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const [places] = useState<string[]>([]);
  const state = useMemo(
    () => ({ isOpen, open: () => setIsOpen(true), close: () => setIsOpen(false), places }),
    [isOpen, places],
  );
  return <AuthModalContext value={state}>{children}</AuthModalContext>;
}
