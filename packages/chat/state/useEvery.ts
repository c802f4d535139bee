import { useEffect, useEffectEvent } from 'react';

/** Acts again and again while shown; 0 milliseconds stop it. */
export function useEvery(milliseconds: number, act: () => void) {
  const tick = useEffectEvent(act);
  useEffect(() => {
    if (!milliseconds) return;
    const timer = setInterval(() => tick(), milliseconds);
    return () => clearInterval(timer);
  }, [milliseconds]);
}
