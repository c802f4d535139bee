import { endsWithSession } from '@storefront/shell/shopperSession';

/** The key of the shared cart that each store's cart was taken from, until the app ends. */
const keys = new Map<string, string>();

endsWithSession(() => keys.clear());

const registry = {
  addCustomCartKey: (key: string, storeId: string) => void keys.set(storeId, key),
  isCustomCartKeyUsedForStore: (storeId: string) => keys.has(storeId),
};

export const useCustomCartContext = () => registry;
