import { afterInteractions } from '@platform/afterInteractions';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { memo, type ReactNode, useEffect } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

type Props = {
  /** Shakes the children once, each time that it is set. */
  shake: boolean;
  /** The owner's setter of `shake`, which is reset when the shaking has ended. */
  setShake: (shake: boolean) => void;
  durationInMs?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const DEFAULT_MS = 600;
const SHAKE = {
  inputRange: [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1],
  outputRange: [0, 5, -5, 5, 0, 5, -5, 5, 0],
};

/** Shakes a notice to draw attention to it. */
export const WidgetShaker = memo(function WidgetShaker({
  shake,
  setShake,
  durationInMs,
  style,
  children,
}: Props) {
  const progress = useAnimatedValue(0);
  useEffect(() => () => progress.stopAnimation(), [progress]);

  // Without dependencies, so that another press while `shake` is still set restarts the animation.
  useEffect(() => {
    if (!shake) return;
    setShake(true);
    return afterInteractions(() => {
      const run = Animated.timing(progress, {
        toValue: 1,
        duration: durationInMs || DEFAULT_MS,
        useNativeDriver: NATIVE_DRIVER,
      });
      run.start(({ finished }) => {
        if (!finished) return;
        progress.setValue(0);
        setShake(false);
      });
    });
  });

  return (
    <Animated.View style={[style, { transform: [{ translateX: progress.interpolate(SHAKE) }] }]}>
      {children}
    </Animated.View>
  );
});
