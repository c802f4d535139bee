import { useEffect, useMemo, useRef } from 'react';
import type { useSettledScroll as useNative } from './useSettledScroll';

/** Longer than a scroll stands still between two of its events. */
const REST_MS = 150;

/** A browser's scroll views don't tell when a swipe has run out. */
export function useSettledScroll(onSettle: Parameters<typeof useNative>[0]): ReturnType<typeof useNative> {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useMemo(
    () => ({
      onScroll({ nativeEvent }) {
        clearTimeout(timer.current);
        timer.current = setTimeout(() => onSettle(nativeEvent), REST_MS);
      },
    }),
    [onSettle],
  );
}
