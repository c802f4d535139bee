import { LocationContext } from '@storefront/shell/address/LocationContext';
import { use } from 'react';

/** Where the shopper is, or null when the host doesn't know. */
export const useLocationContext = () => use(LocationContext);
