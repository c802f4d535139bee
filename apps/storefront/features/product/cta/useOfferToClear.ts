import { useClearCartModalHandler } from '@storefront/features/cart/data/ClearCartModalContext';

/** Asks whether the cart may be emptied for a product that can't join it, and says why it can't. */
export function useOfferToClear(storeId: string) {
  const { dataHandler, modalViewHandler } = useClearCartModalHandler();
  return (descriptionPrefix = '') => {
    dataHandler({ storeId, descriptionPrefix });
    modalViewHandler(true);
  };
}
