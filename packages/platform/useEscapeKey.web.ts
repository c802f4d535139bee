import { useEffect, useRef } from 'react';

const listeners: (() => void)[] = [];

const onKeyDown = (event: KeyboardEvent) => {
  if (event.key !== 'Escape' || event.isComposing) return;
  listeners.at(-1)?.();
};

/** Calls `onEscape` on the Escape key while `isActive`; only the newest listener hears it. */
export function useEscapeKey(onEscape: () => void, isActive = true) {
  const latest = useRef(onEscape);
  useEffect(() => {
    latest.current = onEscape;
  });

  useEffect(() => {
    if (!isActive) return;
    const listener = () => latest.current();
    if (listeners.push(listener) === 1) window.addEventListener('keydown', onKeyDown);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
      if (!listeners.length) window.removeEventListener('keydown', onKeyDown);
    };
  }, [isActive]);
}
