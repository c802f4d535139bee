import { useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import { platformOS } from './platformOS';

/**
 * For an app's root: a press of the back key that nothing in the app takes leaves it, and doesn't reach an app
 * that lies beneath, unseen.
 */
export function useLastBackListener() {
  // The listener that is added first is asked last, and all others are added by plain effects.
  useLayoutEffect(() => {
    if (platformOS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      BackHandler.exitApp();
      return true;
    });
    return () => subscription.remove();
  }, []);
}
