import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useCallback, useSyncExternalStore } from 'react';

/** For a navigation inside a screen of another one, which its own screens know nothing of: whether that is in front. */
export const IsOuterInFrontContext = createContext(true);

/** Whether the shopper sees the screen around this; what stands outside all screens is always in front. */
export function useIsInFront() {
  const isOuterInFront = use(IsOuterInFrontContext);
  const navigation = use(NavigationContext);

  const subscribe = useCallback(
    (onChange: () => void) => {
      const stopFocus = navigation?.addListener('focus', onChange);
      const stopBlur = navigation?.addListener('blur', onChange);
      return () => {
        stopFocus?.();
        stopBlur?.();
      };
    },
    [navigation],
  );
  const isFocused = () => navigation?.isFocused() ?? true;
  return useSyncExternalStore(subscribe, isFocused, isFocused) && isOuterInFront;
}
