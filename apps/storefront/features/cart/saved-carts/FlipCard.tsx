import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

type Props = { isTurned: boolean; front: ReactNode; back: ReactNode };

const HALF_TURN_MS = 200;

/**
 * A card with two faces. It changes the face when seen from the edge, so that its height is always that of
 * the visible one.
 */
export function FlipCard({ isTurned, front, back }: Props) {
  const [isBackShown, setIsBackShown] = useState(isTurned);
  /** The rotation from -1 to 1, in quarter turns. */
  const turn = useAnimatedValue(0);

  useEffect(() => {
    const away = isTurned ? 1 : -1;
    const goTo = (toValue: number) =>
      Animated.timing(turn, { toValue, duration: HALF_TURN_MS, useNativeDriver: NATIVE_DRIVER });
    if (isBackShown === isTurned) {
      const motion = goTo(0);
      motion.start();
      return () => motion.stop();
    }
    const motion = goTo(away);
    motion.start(({ finished }) => {
      if (!finished) return;
      turn.setValue(-away);
      setIsBackShown(isTurned);
    });
    return () => motion.stop();
  }, [turn, isTurned, isBackShown]);

  const rotateY = turn.interpolate({ inputRange: [-1, 1], outputRange: ['-90deg', '90deg'] });
  return (
    <Animated.View style={{ transform: [{ perspective: 1200 }, { rotateY }] }}>
      {isBackShown ? back : front}
    </Animated.View>
  );
}
