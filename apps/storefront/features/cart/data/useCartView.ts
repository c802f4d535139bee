import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { FetchCart } from './CartView';
import { useLocalCart } from './useLocalCart';

/** The server's last word on the cart for a store; nothing is fetched for it. */
export const useCartView = (storeId: string) => useCachedData(FetchCart({ storeId })) ?? null;
export const useCartViewData = (storeId: string) => useCartView(storeId)?.cartViewData ?? null;
export const useCartStatus = (storeId: string) => useCartView(storeId)?.cartStatus ?? 'EMPTY_CART';

/** The line of a product in it, of one variant when that is given. */
export function useGetCartItem(storeId: string, itemId: string, variantId?: string) {
  return useCartViewData(storeId)?.cartItems.find(
    ({ item }) => item.id === itemId && (!variantId || item.variantId === variantId),
  );
}

/** The address that the shopper has chosen for this cart. */
export function useSelectedCartAddress(storeId: string) {
  const addressId = useLocalCart(storeId, cart => cart.addressId);
  const addresses = useCartViewData(storeId)?.addresses;
  return (addressId && addresses?.find(({ id }) => String(id) === addressId)) || null;
}

export const useSelectedCartLocation = (storeId: string) => useCartViewData(storeId)?.userLocation ?? null;
