import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type LoginRequest = {
  /** The one that the shopper logs in to continue to. */
  store: StoreRecord | null;
};

/** Logs a shopper in over the screen, on large screens without a host app. */
export const loginDialog = createDialog<LoginRequest>();
