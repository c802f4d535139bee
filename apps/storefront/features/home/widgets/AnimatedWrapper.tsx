import { memo, type ReactNode, useMemo } from 'react';
import { Animated, Pressable } from 'react-native';

type Props = {
  /** 0 shows the children, 1 has them gone. */
  animatedValue: Animated.Value;
  /** How far they slide as they go. */
  layout: { height: number };
  canAnimate: boolean;
  onlyFadeInAnimation?: boolean;
  onPress?: () => void;
  children: ReactNode;
};

/** Fades a row of the home out and in, as one, while the search or the stories take its place. */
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
