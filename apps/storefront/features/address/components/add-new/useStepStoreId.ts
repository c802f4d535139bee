import { useStoreInfo } from '@storefront/features/store/data/StoreContext';

/** The store whose cart the address is for: the one that opened the steps, otherwise the open one. */
export function useStepStoreId(params: { storeId?: string } | undefined) {
  const store = useStoreInfo(false);
  return params?.storeId || store?.storeId;
}
