import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { Animated, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** A card of the feed, which shrinks a little under the finger. */
export function PressableCard({ style, onPressIn, onPressOut, ...rest }: Props) {
  const scale = useAnimatedValue(1);
  const settle = (toValue: number) =>
    Animated.spring(scale, { toValue, speed: 40, bounciness: 0, useNativeDriver: NATIVE_DRIVER }).start();

  return (
    <AnimatedPressable
      accessibilityRole="button"
      {...rest}
      onPressIn={event => {
        settle(0.97);
        onPressIn?.(event);
      }}
      onPressOut={event => {
        settle(1);
        onPressOut?.(event);
      }}
      style={[style, { transform: [{ scale }] }]}
    />
  );
}
