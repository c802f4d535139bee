import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useLayout } from '@storefront/design/layout/useLayout';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { Animated, useWindowDimensions } from 'react-native';

type Props = ComponentProps<typeof Animated.View> & {
  /** "scale" grows out of a corner; "slide_vertical" slides in from below by its own height. */
  animationType?: 'scale' | 'slide_vertical';
  xOrigin?: 'left' | 'center' | 'right';
  yOrigin?: 'top' | 'center' | 'bottom';
  duration?: number;
  /** Plays the animation backwards, to hide the view. */
  reverse?: boolean;
  /** Called at the end of each run, in either direction. */
  onFinish?: () => void;
};

/** Animates its children when they first show. */
export function AnimatedView({
  animationType = 'scale',
  xOrigin = 'left',
  yOrigin = 'top',
  duration = 300,
  reverse = false,
  onFinish,
  onLayout,
  style,
  ...rest
}: Props) {
  const window = useWindowDimensions();
  const [{ height }, measure] = useLayout();
  const presence = useAnimatedValue(0);

  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    const run = Animated.timing(presence, {
      toValue: reverse ? 0 : 1,
      duration,
      useNativeDriver: NATIVE_DRIVER,
    });
    run.start(({ finished }) => finished && finish());
    return () => run.stop();
  }, [presence, reverse, duration]);

  const motion =
    animationType === 'scale'
      ? { transformOrigin: `${xOrigin} ${yOrigin}`, transform: [{ scale: presence }] }
      : {
          transform: [
            {
              translateY: presence.interpolate({
                inputRange: [0, 1],
                outputRange: [height || window.height, 0],
              }),
            },
          ],
        };

  return (
    <Animated.View
      {...rest}
      onLayout={event => {
        measure(event);
        onLayout?.(event);
      }}
      style={[motion, style]}
    />
  );
}
