import { useRef } from 'react';

/** Runs the first press at once, and ignores those that follow an accepted one too soon. */
export function useThrottledPress<Args extends unknown[]>(
  onPress: ((...args: Args) => void) | null | undefined,
  throttleDuration = 500,
) {
  const acceptedAt = useRef(Number.NEGATIVE_INFINITY);
  return (...args: Args) => {
    const now = performance.now();
    if (now - acceptedAt.current < throttleDuration) return;
    acceptedAt.current = now;
    onPress?.(...args);
  };
}
