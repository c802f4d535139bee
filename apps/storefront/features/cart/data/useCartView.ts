import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { FetchCart } from './CartView';
import { useLocalCart } from './useLocalCart';

/** The server's latest answer about the cart for a store; doesn't fetch anything. */
export const useCartView = (storeId: string) => useCachedData(FetchCart({ storeId })) ?? null;
export const useCartViewData = (storeId: string) => useCartView(storeId)?.cartViewData ?? null;
export const useCartStatus = (storeId: string) => useCartView(storeId)?.cartStatus ?? 'EMPTY_CART';

/** A product's line in the server's cart; that of one variant, if given. */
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
