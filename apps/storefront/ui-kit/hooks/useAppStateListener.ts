import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Tells on each change of the app's state whether the app is in front. */
export function useAppStateListener(onChange: (isActive: boolean) => void) {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => onChange(state === 'active'));
    return () => subscription.remove();
  }, [onChange]);
}
