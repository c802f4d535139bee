import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { platformOS } from './platformOS';

/** Calls `onBack` on the phone's back key while `isActive`; the newest listener is asked first and takes it. */
export function useHardwareBack(onBack: () => void, isActive = true) {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });

  useEffect(() => {
    if (!isActive || platformOS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      latest.current();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
}
