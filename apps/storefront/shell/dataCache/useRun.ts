import { useRef, useState } from 'react';

/**
 * Runs a one-off request: `[run, isRunning, error]`. `run` never rejects; its last failure is in `error`.
 * Calls while it is running are ignored.
 */
export function useRun<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
): [run: (...args: Args) => Promise<void>, isRunning: boolean, error: unknown] {
  const [isRunning, setIsRunning] = useState(false);
  const [error, setError] = useState<unknown>(null);
  const isUnderWay = useRef(false);

  async function run(...args: Args) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsRunning(true);
    setError(null);
    try {
      await action(...args);
    } catch (failure) {
      setError(failure);
    }
    isUnderWay.current = false;
    setIsRunning(false);
  }

  return [run, isRunning, error];
}
