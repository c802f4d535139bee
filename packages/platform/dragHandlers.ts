import type { ScrollViewProps } from 'react-native';

/** Handlers for a scroll view or list that report when a finger starts and ends a drag. */
export const dragHandlers = (start: () => void, end: () => void): ScrollViewProps => ({
  onScrollBeginDrag: start,
  onScrollEndDrag: end,
});
