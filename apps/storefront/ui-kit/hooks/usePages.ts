import { useSettledScroll } from '@platform/useSettledScroll';
import { useCallback, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

type Options = {
  count: number;
  /** The width of a page, which is that of the list. */
  width: number;
  first?: number;
  /** Called when a swipe has come to rest on another page. */
  onSwipe?: (page: number) => void;
};

/**
 * The current page of a horizontal list, whether a finger or the app turns the pages. Pass `list` and
 * `paging` to the list.
 */
export function usePages<Item>({ count, width, first = 0, onSwipe }: Options) {
  const list = useRef<FlatList<Item>>(null);
  const [turnedTo, setPage] = useState(first);
  // The list may have become shorter.
  const page = Math.max(0, Math.min(turnedTo, count - 1));

  const goTo = useCallback(
    (next: number) => {
      if (next < 0 || next >= count) return;
      setPage(next);
      list.current?.scrollToOffset({ offset: next * width });
    },
    [count, width],
  );
  // Memoised, as the list draws itself again for each new function.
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

  // After a change of its width, the list would rest between two pages.
  const onLayout = useCallback(() => goTo(page), [goTo, page]);
  return { list, page, goTo, paging: { ...settled, onLayout } };
}
