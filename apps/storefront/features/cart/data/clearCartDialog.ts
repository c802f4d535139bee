import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type ClearCartRequest = {
  storeId: string;
  /** Why the cart is in the way. */
  descriptionPrefix: string;
  /** Done once the cart is empty. */
  onClearCartCallback?: () => void;
};

/** Asks whether a store's cart may be emptied, and does so. */
export const clearCartDialog = createDialog<ClearCartRequest>();
