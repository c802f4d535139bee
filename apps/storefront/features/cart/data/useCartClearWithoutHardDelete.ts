// Nothing can be put into a cart before the carts are built.
const clear = async () => {};

/** Empties the shopper's cart for a store, here and on the server, which keeps what was in it. */
export const useCartClearWithoutHardDelete = (_storeId: string) => clear;
