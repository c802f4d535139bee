import { useEffect, useState } from 'react';

/** Follows `value` once it hasn't changed for a while; the first `wait` counts. */
export function useDebouncedValue<Value>(value: Value, wait = 500) {
  const [firstWait] = useState(wait);
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), firstWait);
    return () => clearTimeout(timer);
  }, [value, firstWait]);
  return settled;
}
