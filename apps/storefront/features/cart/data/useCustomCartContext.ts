import { endsWithSession } from '@storefront/shell/shopperSession';

/** The key of the shared cart behind each store's cart, until the app ends. */
const keys = new Map<string, string>();

endsWithSession(() => keys.clear());

const registry = {
  addCustomCartKey: (key: string, storeId: string) => void keys.set(storeId, key),
  isCustomCartKeyUsedForStore: (storeId: string) => keys.has(storeId),
};

export const useCustomCartContext = () => registry;
