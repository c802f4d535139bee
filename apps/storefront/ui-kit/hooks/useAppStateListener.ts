import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Calls `onChange` with whether the app is in front, on each change of that. */
export function useAppStateListener(onChange: (isActive: boolean) => void) {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => onChange(state === 'active'));
    return () => subscription.remove();
  }, [onChange]);
}
