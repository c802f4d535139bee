import { useEffect } from 'react';
import { BackHandler } from 'react-native';

type Navigator = { isReady(): boolean; canGoBack(): boolean; goBack(): void };

/** In a browser the navigation container leaves the phone's back key alone: this goes back in its place. */
export function useNavigatorBack(navigator: Navigator) {
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigator.isReady() || !navigator.canGoBack()) return false;
      navigator.goBack();
      return true;
    });
    return () => subscription.remove();
  }, [navigator]);
}
