import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { FetchCart } from './CartView';

/** The server's last word on the cart for a store; nothing is fetched for it. */
export const useCartView = (storeId: string) => useCachedData(FetchCart({ storeId })) ?? null;
export const useCartViewData = (storeId: string) => useCartView(storeId)?.cartViewData ?? null;

/** The line of a product in it, of one variant when that is given. */
export function useGetCartItem(storeId: string, itemId: string, variantId?: string) {
  return useCartViewData(storeId)?.cartItems?.find(
    ({ item }) => item.id === itemId && (!variantId || item.variantId === variantId),
  );
}
