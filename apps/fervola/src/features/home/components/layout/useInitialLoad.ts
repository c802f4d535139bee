import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs the callback once, when the condition first holds. */
export function useInitialLoad(condition: boolean, callback: () => void) {
  const hasRun = useRef(false);
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (!condition || hasRun.current) return;
    hasRun.current = true;
    run();
  }, [condition]);
}
