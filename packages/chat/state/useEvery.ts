import { useEffect, useEffectEvent } from 'react';

/** Calls the function repeatedly while mounted; an interval of 0 stops it. */
export function useEvery(milliseconds: number, act: () => void) {
  const tick = useEffectEvent(act);
  useEffect(() => {
    if (!milliseconds) return;
    const timer = setInterval(() => tick(), milliseconds);
    return () => clearInterval(timer);
  }, [milliseconds]);
}
