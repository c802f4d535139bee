import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type ClearCartRequest = {
  storeId: string;
  /** Says why the cart has to be emptied. */
  descriptionPrefix: string;
  /** Called once the cart is empty. */
  onClearCartCallback?: () => void;
};

/** Asks whether a store's cart may be emptied, and empties it. */
export const clearCartDialog = createDialog<ClearCartRequest>();
