import { type RefObject, useEffect } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Moves the screen reader into a box that opens over the screen. */
export function useModalFocus(box: RefObject<HostInstance | null>) {
  useEffect(() => {
    if (box.current) AccessibilityInfo.sendAccessibilityEvent(box.current, 'focus');
  }, [box]);
}
