import { createContext } from '@storefront/shell/createContext';
import { use } from 'react';

export type StoryEnquiry = {
  storeId: string;
  /** JSON of `{ slug, storyId }`. */
  storyData: string;
  highlightName: string;
  imageUrl: string;
};

type StoryEnquiryModal = readonly [
  isOpen: boolean,
  data: StoryEnquiry | undefined,
  handle: ((open: boolean, data?: StoryEnquiry) => void) | undefined,
  sent: { isMessageSent: boolean; setIsMessageSent: (isSent: boolean) => void },
];

/** The sheet that writes to a seller about a story. There is none, and no handler, before the chat is built. */
export const StoryEnquiryModalContext = createContext<StoryEnquiryModal>([
  false,
  undefined,
  undefined,
  { isMessageSent: false, setIsMessageSent: () => {} },
]);

export const useStoryEnquiryModalHandler = () => use(StoryEnquiryModalContext);
