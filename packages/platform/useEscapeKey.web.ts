import { useEffect, useEffectEvent } from 'react';
import { useIsInFront } from './useIsInFront';

const listeners: (() => void)[] = [];

// On release of the key, as React Native Web's modals do the same, and lie on top: they stop the event.
const onKeyUp = (event: KeyboardEvent) => {
  if (event.key === 'Escape' && event.isTrusted && !event.isComposing) listeners.at(-1)?.();
};

/**
 * Calls `onEscape` on the Escape key while `isActive` and the screen is in front; only the newest listener is
 * called.
 */
export function useEscapeKey(onEscape: () => void, isActive = true) {
  const answer = useEffectEvent(onEscape);
  const isListening = useIsInFront() && isActive;

  useEffect(() => {
    if (!isListening) return;
    const listener = () => answer();
    if (listeners.push(listener) === 1) window.addEventListener('keyup', onKeyUp);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
      if (!listeners.length) window.removeEventListener('keyup', onKeyUp);
    };
  }, [isListening]);
}
