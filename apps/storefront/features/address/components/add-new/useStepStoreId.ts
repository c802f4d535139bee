import { useStoreInfo } from '@storefront/features/store/data/StoreContext';

/** The store whose cart the address is for, if any: the one that opened the steps, else the one in view. */
export function useStepStoreId(params: { storeId?: string } | undefined) {
  const store = useStoreInfo(false);
  return params?.storeId || store?.storeId;
}
