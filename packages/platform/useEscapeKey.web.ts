import { useEffect, useEffectEvent } from 'react';

const listeners: (() => void)[] = [];

// Hears the key's release: React Native Web's modals, which lie on top, do so too and keep it to themselves.
const onKeyUp = (event: KeyboardEvent) => {
  if (event.key === 'Escape' && event.isTrusted && !event.isComposing) listeners.at(-1)?.();
};

/** Calls `onEscape` on the Escape key while `isActive`; only the newest listener hears it. */
export function useEscapeKey(onEscape: () => void, isActive = true) {
  const answer = useEffectEvent(onEscape);

  useEffect(() => {
    if (!isActive) return;
    const listener = () => answer();
    if (listeners.push(listener) === 1) window.addEventListener('keyup', onKeyUp);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
      if (!listeners.length) window.removeEventListener('keyup', onKeyUp);
    };
  }, [isActive]);
}
