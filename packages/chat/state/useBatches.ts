import { useCallback, useEffect, useRef } from 'react';
import { isAppActive } from './isAppActive';
import { useLatest } from './useLatest';

const EVERY = 1000;

/** Collects items, and passes them on once a second while the app is in front. */
export function useBatches<Item>(apply: (items: Item[]) => void): (item: Item) => void {
  const queue = useRef<Item[]>([]);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const latest = useLatest(apply);

  useEffect(() => () => clearInterval(timer.current), []);

  return useCallback(
    item => {
      queue.current.push(item);
      timer.current ??= setInterval(() => {
        if (!isAppActive()) return;
        clearInterval(timer.current);
        timer.current = undefined;
        latest.current(queue.current.splice(0));
      }, EVERY);
    },
    [latest],
  );
}
