import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useCallback } from 'react';
import { Animated } from 'react-native';

type Run = { type?: 'normal' | 'reverse'; callback?: () => void };

/** Runs from 0, where the home's rows rest, to 1, where they are gone, and back. */
export function useSearchAnimation() {
  const animatedValue = useAnimatedValue(0);
  const onAnimate = useCallback(
    ({ type = 'normal', callback }: Run) =>
      Animated.timing(animatedValue, {
        toValue: type === 'normal' ? 1 : 0,
        duration: 300,
        useNativeDriver: NATIVE_DRIVER,
      }).start(callback),
    [animatedValue],
  );
  return { animatedValue, onAnimate };
}
