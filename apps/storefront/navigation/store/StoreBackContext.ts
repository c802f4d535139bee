import { createContext } from '@storefront/shell/createContext';
import { use } from 'react';

export const StoreBackContext = createContext(() => {});

/** Returns the function that the phone's back key calls in an open store. */
export const useStoreBack = () => use(StoreBackContext);
