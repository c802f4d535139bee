import { useCallback, useState } from 'react';

/** Hands a failure of asynchronous work to the error boundary above, at the caller's next draw. */
export function useErrorHandler(): (error: unknown) => void {
  const [failure, setFailure] = useState<{ error: unknown } | null>(null);
  if (failure) throw failure.error;
  return useCallback(error => setFailure({ error }), []);
}
