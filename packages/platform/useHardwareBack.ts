import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { platformOS } from './platformOS';

/** Calls `onBack` on the phone's back key while `isActive`; the newest listener is asked first and takes it. */
export function useHardwareBack(onBack: () => void, isActive = true) {
  const answer = useEffectEvent(onBack);

  useEffect(() => {
    if (!isActive || platformOS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      answer();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
}
