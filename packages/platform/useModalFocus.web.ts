import { type RefObject, useLayoutEffect, useState } from 'react';
import type { HostInstance } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** Moves the focus into a dialog that opens over the screen, and back when it closes. */
export function useModalFocus(box: RefObject<HostInstance | null>, isModal = true) {
  const isActive = useIsInFront() && isModal;
  // Read while drawing, as a field with `autoFocus` takes the focus before any effect runs.
  const [before] = useState(() => document.activeElement);

  useLayoutEffect(() => {
    if (!isActive) return;
    const element = box.current as unknown as HTMLElement | null;
    if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true });
    return () =>
      // Later, as the screen behind can't take the focus before this update is complete.
      queueMicrotask(() => {
        if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
      });
  }, [box, before, isActive]);
}
