import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import type { ComponentProps } from 'react';
import { Animated, Easing, Pressable } from 'react-native';

type Props = Omit<ComponentProps<typeof Pressable>, 'onPress'> & {
  /** The duration of the pulse after a press, in milliseconds. */
  animationDuration: number;
  /** Called after the pulse. */
  callback: () => void;
  /** Called at once. */
  onPress?: () => void;
};

const EASING = Easing.bezier(0.65, 0, 0.35, 1);

/** Pulses under the finger before it runs its callback. */
export function WidgetPresser({ animationDuration, callback, onPress, children, ...rest }: Props) {
  const pulse = useAnimatedValue(0);
  const press = () => {
    onPress?.();
    pulse.setValue(0);
    Animated.timing(pulse, {
      toValue: 1,
      duration: animationDuration,
      easing: EASING,
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => finished && callback());
  };
  const scale = pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.95, 1] });
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Pressable accessibilityRole="button" {...rest} onPress={press}>
        {children}
      </Pressable>
    </Animated.View>
  );
}
