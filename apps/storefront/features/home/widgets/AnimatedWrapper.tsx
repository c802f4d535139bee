import { memo, type ReactNode, useMemo } from 'react';
import { Animated, Pressable } from 'react-native';

type Props = {
  /** 0 shows the children, 1 hides them. */
  animatedValue: Animated.Value;
  /** Its height is the distance that the children slide while they fade. */
  layout: { height: number };
  canAnimate: boolean;
  onlyFadeInAnimation?: boolean;
  onPress?: () => void;
  children: ReactNode;
};

/** Fades a row of the home out while the search or the stories replace it, and then in again. */
export const AnimatedWrapper = memo(function AnimatedWrapper({ canAnimate, children, ...motion }: Props) {
  return canAnimate ? <Fading {...motion}>{children}</Fading> : children;
});

function Fading({
  animatedValue,
  layout: { height },
  onlyFadeInAnimation,
  onPress,
  children,
}: Omit<Props, 'canAnimate'>) {
  const style = useMemo(() => {
    const distance = onlyFadeInAnimation ? 0 : height;
    return {
      opacity: animatedValue.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
      transform: [
        { translateY: animatedValue.interpolate({ inputRange: [0, 1], outputRange: [0, distance] }) },
      ],
    };
  }, [animatedValue, height, onlyFadeInAnimation]);

  return (
    <Animated.View style={style} needsOffscreenAlphaCompositing>
      {onPress ? <Pressable onPress={onPress}>{children}</Pressable> : children}
    </Animated.View>
  );
}
