import { useRef } from 'react';

/** A ref to the latest value, for functions that are called later. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
