import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { platformOS } from './platformOS';
import { useIsInFront } from './useIsInFront';

/**
 * Calls `onBack` on the phone's back key while `isActive` and the screen is in front; only the newest
 * listener is called.
 */
export function useHardwareBack(onBack: () => void, isActive = true) {
  const answer = useEffectEvent(onBack);
  const isListening = useIsInFront() && isActive;

  useEffect(() => {
    if (!isListening || platformOS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      answer();
      return true;
    });
    return () => subscription.remove();
  }, [isListening]);
}
