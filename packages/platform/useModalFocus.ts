import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** Moves the screen reader's focus into a dialog that opens over the screen. */
export function useModalFocus(box: RefObject<HostInstance | null>, isModal = true) {
  const isActive = useIsInFront() && isModal;
  useEffect(() => {
    if (isActive && box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
  }, [box, isActive]);
}
