import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

type OnboardingStories = { isOpen: boolean; open: () => void; close: () => void };

const OnboardingStoriesContext = createContext<OnboardingStories>({
  isOpen: false,
  open: () => {},
  close: () => {},
});

/** The stories that introduce the storefront, over the home and its tab bar. */
export const useOnboardingStoriesContext = () => use(OnboardingStoriesContext);

export function OnboardingStoriesContextProvider({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const [operations] = useState(() => ({ open: () => setIsOpen(true), close: () => setIsOpen(false) }));
  const value = useMemo(() => ({ isOpen, ...operations }), [isOpen, operations]);
  return <OnboardingStoriesContext value={value}>{children}</OnboardingStoriesContext>;
}
