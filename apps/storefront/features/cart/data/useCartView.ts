/** A cart as the server sees it. */
export type CartView = { cartStatus?: string; cartViewData?: { id?: string; cartType?: string } };

/** The server's last word on the cart for a store; nothing is fetched for it. No cart exists before they are built. */
export const useCartView = (_storeId: string): CartView | null => null;
export const useCartViewData = (storeId: string) => useCartView(storeId)?.cartViewData ?? null;
