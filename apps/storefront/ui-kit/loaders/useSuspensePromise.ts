import { useMemo } from 'react';
import { suspensePromise } from './suspensePromise';

/** One reader for as long as `fetch` stays the same function. Call it above the component that reads and waits. */
export const useSuspensePromise = <Value>(fetch: () => Promise<Value>) =>
  useMemo(() => suspensePromise(fetch), [fetch]);
