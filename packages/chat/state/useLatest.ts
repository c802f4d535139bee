import { useRef } from 'react';

/** For functions that are handed on and called later: what was drawn last. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
