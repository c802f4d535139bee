import { useCallback, useState } from 'react';

/**
 * Returns a function that passes an asynchronous failure to the error boundary above, when the component next
 * draws.
 */
export function useErrorHandler(): (error: unknown) => void {
  const [failure, setFailure] = useState<{ error: unknown } | null>(null);
  if (failure) throw failure.error;
  return useCallback(error => setFailure({ error }), []);
}
