import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { usePaymentOrder } from './usePaymentOrder';

type PaymentStore = { storeId: string; name?: string; slug?: string };

/** The store that is being paid: the order's, otherwise the open one. */
export function usePaymentStore(): PaymentStore | null {
  const inView = useStoreInfo(false);
  const order = usePaymentOrder();
  if (!order?.storeDetails.id) return inView;
  const { id, name, slug } = order.storeDetails;
  return { storeId: id, name, slug };
}

export const usePaymentStoreId = () => usePaymentStore()?.storeId;
