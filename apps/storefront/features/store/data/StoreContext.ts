import { createContext } from '@storefront/shell/createContext';
import { assertIsDefined } from '@storefront/ui-kit/errors/assert';
import { use } from 'react';
import type { StoreRecord } from './StoreDetail';

/** The store in view. */
export const StoreContext = createContext<{ store: StoreRecord | null }>({ store: null });

/** The store in view. Components that also show outside of stores pass `false`, and may get null. */
export function useStoreInfo(): StoreRecord;
export function useStoreInfo(required: boolean): StoreRecord | null;
export function useStoreInfo(required = true) {
  const { store } = use(StoreContext);
  if (required) assertIsDefined(store);
  return store;
}

/** The given id, otherwise that of the store in view; throws without either. */
export function useStoreId(id?: string): string {
  const store = useStoreInfo(!id);
  const storeId = id || store?.storeId;
  assertIsDefined(storeId);
  return storeId;
}
