import { useNavigation } from '@react-navigation/native';
import { type Context, type ReactNode, useContext, useEffect, useRef, useState } from 'react';

type Props<Value> = {
  Context: Context<Value>;
  /** Calls its listener when the value before no longer counts. Returns the function that stops it. */
  endsWith?: (listener: () => void) => () => void;
  children: ReactNode;
};

/** While the surrounding screen is out of focus, its children keep the value that `Context` had before. */
export function DeactivateContextOnBlur<Value>({ Context, endsWith, children }: Props<Value>) {
  const { addListener } = useNavigation();
  const live = useContext(Context);
  const latest = useRef(live);
  latest.current = live;
  const [frozen, setFrozen] = useState<{ value: Value } | null>(null);

  useEffect(() => {
    const stopBlur = addListener('blur', () => setFrozen({ value: latest.current }));
    const stopFocus = addListener('focus', () => setFrozen(null));
    const stopEnd = endsWith?.(() => setFrozen(null));
    return () => {
      stopEnd?.();
      stopBlur();
      stopFocus();
    };
  }, [addListener, endsWith]);

  return <Context.Provider value={frozen?.value || live}>{children}</Context.Provider>;
}
