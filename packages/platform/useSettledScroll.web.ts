import { useEffect, useMemo, useRef } from 'react';
import type { useSettledScroll as useNative } from './useSettledScroll';

/** In ms; longer than the pause between two events of one scroll. */
const REST_MS = 150;

/** Scroll views in a browser don't report the end of a swipe. */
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
