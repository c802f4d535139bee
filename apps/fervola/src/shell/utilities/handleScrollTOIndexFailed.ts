import type { RefObject } from 'react';

type List = { scrollToIndex: (place: { index: number; animated: boolean }) => void };

/** Scrolls again once the list has had time to lay out the item. */
export function handleScrollTOIndexFailed(
  { index }: { index: number },
  listRef: RefObject<List | null>,
  itemCount: number,
) {
  if (index >= itemCount) return;
  setTimeout(() => listRef.current?.scrollToIndex({ index, animated: true }), 1500);
}
