import { type RefObject, useLayoutEffect, useState } from 'react';
import type { HostInstance } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** Moves the focus into a box that opens over the screen, and back to where it was when the box goes. */
export function useModalFocus(box: RefObject<HostInstance | null>, isModal = true) {
  const isActive = useIsInFront() && isModal;
  // Read while drawing: a field that focuses itself does so before any effect runs.
  const [before] = useState(() => document.activeElement);

  useLayoutEffect(() => {
    if (!isActive) return;
    const element = box.current as unknown as HTMLElement | null;
    if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true });
    return () =>
      // The screen behind takes no focus before this change is complete.
      queueMicrotask(() => {
        if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
      });
  }, [box, before, isActive]);
}
