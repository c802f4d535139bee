import type { StoreRecord } from '@storefront/features/store/data/StoreDetail';
import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type LoginRequest = {
  /** The store that the shopper wants to continue to. */
  store: StoreRecord | null;
};

/** Logs a shopper in over the screen, on large screens without a host app. */
export const loginDialog = createDialog<LoginRequest>();
