import { useCallback, useLayoutEffect, useRef } from 'react';
import { lastUncovered } from './covers';
import { useIsInFront } from './useIsInFront';

/** The least time in which anybody reads a button. */
const READING_MS = 1000;

/**
 * For a button that acts at once, such as one that orders, cancels or deletes: tells whether it has been in
 * sight for long enough to be read. `shown` is what the button says or depends on; when that changes, it has
 * to be read anew.
 */
export function useIsRead(shown?: string | number | boolean | null) {
  const isInFront = useIsInFront();
  const since = useRef(0);
  // A layout effect runs again when a page's loader gives way to it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    since.current = performance.now();
  }, [isInFront, shown]);
  return useCallback(() => performance.now() - Math.max(since.current, lastUncovered()) >= READING_MS, []);
}
