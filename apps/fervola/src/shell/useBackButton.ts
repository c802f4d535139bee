import { useEffect } from 'react';
import { BackHandler } from 'react-native';

/** `handler` returns true when it has consumed the press; the listener registered last is asked first. */
export function useBackButton(handler: () => boolean) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  }, [handler]);
}
