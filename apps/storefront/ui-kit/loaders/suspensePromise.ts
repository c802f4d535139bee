import { useMemo } from 'react';

export enum SuspenseStatus {
  Uninitialized,
  Pending,
  Resolved,
  Rejected,
}

/**
 * Returns a function that starts `promise` at its first call. While it is pending, a call throws the promise,
 * so that the nearest `Suspense` waits for it; afterwards it returns the value or throws the failure.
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

/**
 * Returns the same reader while `fetch` stays the same function. Call it above the component that suspends.
 */
export const useSuspensePromise = <Value>(fetch: () => Promise<Value>) =>
  useMemo(() => suspensePromise(fetch), [fetch]);
