import { createDialog } from '@storefront/ui-kit/overlays/createDialog';

export type StoryEnquiryRequest = {
  storeId: string;
  /** JSON of `{ slug, storyId }`. */
  storyData: string;
  highlightName: string;
  /** Media id. */
  imageUrl: string;
  onSent: () => void;
};

/** Writes to a seller about a story. */
export const storyEnquiryDialog = createDialog<StoryEnquiryRequest>();
