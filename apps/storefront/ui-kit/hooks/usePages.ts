import { useSettledScroll } from '@platform/useSettledScroll';
import { useCallback, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

type Options = {
  count: number;
  /** Of one page, which is as wide as the list. */
  width: number;
  first?: number;
  /** A swipe came to rest on another page. */
  onSwipe?: (page: number) => void;
};

/** The page that a horizontal list shows, whether a finger or the app turns to it; `list` and `paging` go to the list. */
export function usePages<Item>({ count, width, first = 0, onSwipe }: Options) {
  const list = useRef<FlatList<Item>>(null);
  const [turnedTo, setPage] = useState(first);
  // Pages may have gone meanwhile.
  const page = Math.max(0, Math.min(turnedTo, count - 1));

  const goTo = useCallback(
    (next: number) => {
      if (next < 0 || next >= count) return;
      setPage(next);
      list.current?.scrollToOffset({ offset: next * width });
    },
    [count, width],
  );
  // The same until the page changes, as the list draws itself again for each new function.
  const settled = useSettledScroll(
    useCallback(
      ({ contentOffset }) => {
        const next = Math.round(contentOffset.x / width);
        if (next === page || !(next >= 0 && next < count)) return;
        setPage(next);
        onSwipe?.(next);
      },
      [count, width, page, onSwipe],
    ),
  );

  // A list of another width would stand between two pages.
  const onLayout = useCallback(() => goTo(page), [goTo, page]);
  return { list, page, goTo, paging: { ...settled, onLayout } };
}
