import { useMemo } from 'react';

export enum SuspenseStatus {
  Uninitialized,
  Pending,
  Resolved,
  Rejected,
}

/**
 * Makes a reader that starts `promise` at its first call. While that is pending, a call throws the promise, which
 * lets the nearest waiting boundary wait for it; then it returns the value or throws what went wrong.
 */
export function suspensePromise<Value>(promise: () => Promise<Value>): () => Value {
  let status = SuspenseStatus.Uninitialized;
  let result: unknown;
  const settleAs = (outcome: SuspenseStatus) => (value: unknown) => {
    status = outcome;
    result = value;
  };

  return () => {
    if (status === SuspenseStatus.Uninitialized) {
      const pending = promise();
      result = pending;
      status = SuspenseStatus.Pending;
      pending.then(settleAs(SuspenseStatus.Resolved), settleAs(SuspenseStatus.Rejected));
    }
    if (status === SuspenseStatus.Resolved) return result as Value;
    throw result;
  };
}

/** One reader for as long as `fetch` stays the same function. Call it above the component that reads and waits. */
export const useSuspensePromise = <Value>(fetch: () => Promise<Value>) =>
  useMemo(() => suspensePromise(fetch), [fetch]);
