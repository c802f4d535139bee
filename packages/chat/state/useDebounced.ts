import { useCallback, useEffect, useRef } from 'react';
import { useLatest } from './useLatest';

/**
 * Calls `act` once the calls have paused. A pending call is dropped when the component unmounts, or by
 * `act.cancel`.
 */
export function useDebounced<Argument>(act: (argument: Argument) => void, pause: number) {
  const latest = useLatest(act);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const cancel = useCallback(() => clearTimeout(timer.current), []);
  const call = useCallback(
    (argument: Argument) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(argument), pause);
    },
    [latest, pause],
  );
  return [call, cancel] as const;
}
