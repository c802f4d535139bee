import { type SetStateAction, useCallback, useEffect, useRef, useState } from 'react';

type Callback<State> = (state: State) => void;

/** State whose setter can name what to do once the changed state is on the screen. */
export function useStateWithCallback<State>(initial: State) {
  const [state, setState] = useState(initial);
  const pending = useRef<Callback<State> | undefined>(undefined);

  useEffect(() => {
    const callback = pending.current;
    // Emptied first: the callback may set the state again, with one of its own.
    pending.current = undefined;
    callback?.(state);
  }, [state]);

  const setStateWithCallback = useCallback((value: SetStateAction<State>, callback?: Callback<State>) => {
    pending.current = callback;
    setState(value);
  }, []);

  return [state, setStateWithCallback] as const;
}
