import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type RatingRequest = {
  orderId: string;
  storeId: string;
  orderKey?: string;
  /** The stars at the beginning. */
  ratingCount: number;
};

/** Rates an order on a wide web page. */
export const ratingAndReviewDialog = createDialog<RatingRequest>();
