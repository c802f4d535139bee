import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

export type StoryEnquiry = {
  storeId: string;
  /** JSON of `{ slug, storyId }`. */
  storyData: string;
  highlightName: string;
  /** Media id. */
  imageUrl: string;
};

type StoryEnquiryModal = readonly [
  isOpen: boolean,
  data: StoryEnquiry | undefined,
  handle: (open: boolean, data?: StoryEnquiry) => void,
  sent: { isMessageSent: boolean; setIsMessageSent: (isSent: boolean) => void },
];

const ViewStoryModalContext = createContext<StoryEnquiryModal>([
  false,
  undefined,
  () => {},
  { isMessageSent: false, setIsMessageSent: () => {} },
]);

/** The app's one sheet that writes to a seller about a story. */
export const useStoryEnquiryModalHandler = () => use(ViewStoryModalContext);

export function ViewStoryModalContextProvider({ children }: { children: ReactNode }) {
  const [{ isOpen, data }, setEnquiry] = useState<{ isOpen: boolean; data?: StoryEnquiry }>({
    isOpen: false,
  });
  const [isMessageSent, setIsMessageSent] = useState(false);
  const modal = useMemo((): StoryEnquiryModal => {
    const handle = (open: boolean, story?: StoryEnquiry) => setEnquiry({ isOpen: open, data: story });
    return [isOpen, data, handle, { isMessageSent, setIsMessageSent }];
  }, [isOpen, data, isMessageSent]);
  return <ViewStoryModalContext value={modal}>{children}</ViewStoryModalContext>;
}
