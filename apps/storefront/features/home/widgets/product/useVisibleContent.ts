import { type RefObject, useEffect, useState } from 'react';
import { Dimensions, type HostInstance } from 'react-native';

type Options = {
  /** Whether the surrounding list reports the row as visible. */
  isParentVisible?: boolean;
  /** The scroll position of the surrounding list. */
  scrollPos?: number;
  content: RefObject<HostInstance | null>;
};

/** Whether the whole view has been on screen since its row came into sight; checked on each scroll. */
export function useVisibleContent({ isParentVisible = false, scrollPos, content }: Options) {
  const [isSeen, setIsSeen] = useState(false);

  useEffect(() => {
    if (!isParentVisible) {
      setIsSeen(false);
      return;
    }
    if (isSeen || scrollPos === undefined) return;
    // The measured position may arrive when the row has gone.
    let isCurrent = true;
    content.current?.measureInWindow((_x, top, _width, height) => {
      const bottom = top + height;
      const windowHeight = Dimensions.get('window').height;
      const isWhole = (scrollPos < windowHeight && bottom <= windowHeight) || scrollPos >= bottom;
      if (isCurrent && isWhole) setIsSeen(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [isParentVisible, scrollPos, content, isSeen]);

  return isSeen;
}
