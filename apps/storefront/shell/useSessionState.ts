import { type Dispatch, type SetStateAction, useCallback, useEffect, useState } from 'react';
import { endsWithSession } from './shopperSession';

/**
 * `useState` for data of one shopper. When the session ends, the value becomes `afterwards`, and late updates
 * for the last shopper are ignored.
 */
export function useSessionState<Value>(
  initial: Value,
  afterwards = initial,
): [Value, Dispatch<SetStateAction<Value>>] {
  const [{ value, session }, setState] = useState({ value: initial, session: 0 });
  const [rest] = useState({ value: afterwards });

  const setValue = useCallback(
    (next: SetStateAction<Value>) =>
      setState(held => {
        if (held.session !== session) return held;
        const changed = next instanceof Function ? next(held.value) : next;
        return Object.is(changed, held.value) ? held : { value: changed, session };
      }),
    [session],
  );
  useEffect(() => endsWithSession(() => setState(held => ({ ...rest, session: held.session + 1 }))), [rest]);
  return [value, setValue];
}
