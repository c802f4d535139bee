import type { ScrollViewProps } from 'react-native';

/** For a scroll view or list: tells when the finger takes hold of it, and when it lets go. */
export const dragHandlers = (start: () => void, end: () => void): ScrollViewProps => ({
  onScrollBeginDrag: start,
  onScrollEndDrag: end,
});
