import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

type SearchHome = { isSearchEnabled: boolean; enableSearch: () => void; disableSearch: () => void };

const SearchHomeContext = createContext<SearchHome>({
  isSearchEnabled: false,
  enableSearch: () => {},
  disableSearch: () => {},
});

/** Whether the home's feed has a search field, which replaces the navigation header. */
export const useSearchHomeContext = () => use(SearchHomeContext);

export function SearchHomeContextProvider({ children }: { children: ReactNode }) {
  const [isSearchEnabled, setIsSearchEnabled] = useState(false);
  const [operations] = useState(() => ({
    enableSearch: () => setIsSearchEnabled(true),
    disableSearch: () => setIsSearchEnabled(false),
  }));
  const value = useMemo(() => ({ isSearchEnabled, ...operations }), [isSearchEnabled, operations]);
  return <SearchHomeContext value={value}>{children}</SearchHomeContext>;
}
