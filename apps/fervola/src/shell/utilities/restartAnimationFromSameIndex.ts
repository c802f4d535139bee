import type { Animated } from 'react-native';

/** Runs the animation from its start; `onFinished` is called only if the run wasn't interrupted. */
export function restartAnimationFromSameIndex(
  progress: Animated.Value | null | undefined,
  animation: Animated.CompositeAnimation | null | undefined,
  onFinished: () => void,
) {
  progress?.setValue(0);
  animation?.start(({ finished }) => {
    if (finished) onFinished();
  });
}
