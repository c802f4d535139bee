import { createContext } from '@storefront/shell/createContext';
import { use } from 'react';

export const StoreBackContext = createContext(() => {});

/** In an open store: does what the phone's back key does. */
export const useStoreBack = () => use(StoreBackContext);
