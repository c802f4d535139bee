import { createContext } from '@storefront/shell/createContext';
import { assertIsDefined } from '@storefront/ui-kit/errors/assert';
import { use } from 'react';
import type { StoreRecord } from './StoreDetail';

/** The store in view. */
export const StoreContext = createContext<{ store: StoreRecord | null }>({ store: null });

/** The store in view; what also stands outside of stores asks with `false` and may get null. */
export function useStoreInfo(): StoreRecord;
export function useStoreInfo(required: boolean): StoreRecord | null;
export function useStoreInfo(required = true) {
  const { store } = use(StoreContext);
  if (required) assertIsDefined(store);
  return store;
}

/** The id given, else that of the store in view; fails when there is neither. */
export function useStoreId(id?: string): string {
  const store = useStoreInfo(!id);
  const storeId = id || store?.storeId;
  assertIsDefined(storeId);
  return storeId;
}
