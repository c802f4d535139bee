import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Calls `onChange` whenever the surrounding screen comes to the front or leaves it; never outside of a
 * screen.
 */
export function useScreenFocus(onChange: (isFocused: boolean) => void) {
  const navigation = use(NavigationContext);
  const tell = useEffectEvent(onChange);

  useEffect(() => {
    const stopFocus = navigation?.addListener('focus', () => tell(true));
    const stopBlur = navigation?.addListener('blur', () => tell(false));
    return () => {
      stopFocus?.();
      stopBlur?.();
    };
  }, [navigation]);
}
