import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { BackHandler } from 'react-native';

/** `handler` returns true when it has consumed the press; the listener registered last is asked first. */
export function useBackButton(handler: () => boolean) {
  useEffect(() => {
    // A function of its own, as React Native adds the same one only once, also for two openings of the app.
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler());
    return () => subscription.remove();
  }, [handler]);
}

/** Handles every press of the back key while the screen is in front; without `leave`, none. */
export function useScreenBackButton(leave?: () => void) {
  useFocusEffect(
    useCallback(() => {
      if (!leave) return;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        leave();
        return true;
      });
      return () => subscription.remove();
    }, [leave]),
  );
}
