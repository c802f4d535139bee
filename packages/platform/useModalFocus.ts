import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Moves the screen reader into a box that opens over the screen. */
export function useModalFocus(box: RefObject<HostInstance | null>, isModal = true) {
  useEffect(() => {
    if (isModal && box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
  }, [box, isModal]);
}
