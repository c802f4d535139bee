import { clearCartDialog } from '@storefront/features/cart/data/clearCartDialog';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';

/** Asks whether the cart may be emptied for a product that can't join it, and says why it can't. */
export function useOfferToClear(storeId: string) {
  const openDialog = useOpenDialog(clearCartDialog);
  return (descriptionPrefix = '') => openDialog({ storeId, descriptionPrefix });
}
