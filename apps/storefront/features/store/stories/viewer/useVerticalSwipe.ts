import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useEffectEvent, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

type Handlers = {
  onSwipeUp: () => void;
  onSwipeDown: () => void;
  /** Called when a finger starts to move the view, and when it lets go. */
  onHold: (isHeld: boolean) => void;
};

const CLAIM_DISTANCE = 10;
/** In points per millisecond. */
const SPEED = 0.3;
const DRIFT = 80;

/**
 * Detects swipes up and down. The view follows a finger that pulls it down, and returns if that was no swipe.
 */
export function useVerticalSwipe(handlers: Handlers) {
  const y = useAnimatedValue(0);
  const up = useEffectEvent(handlers.onSwipeUp);
  const down = useEffectEvent(handlers.onSwipeDown);
  const hold = useEffectEvent(handlers.onHold);

  const [{ panHandlers }] = useState(() => {
    const letGo = () => {
      hold(false);
      Animated.spring(y, { toValue: 0, bounciness: 0, useNativeDriver: NATIVE_DRIVER }).start();
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dy) > CLAIM_DISTANCE && Math.abs(dy) > Math.abs(dx),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => hold(true),
      onPanResponderMove: (_, { dy }) => y.setValue(Math.max(dy, 0)),
      onPanResponderRelease(_, { dx, vy }) {
        if (Math.abs(vy) <= SPEED || Math.abs(dx) >= DRIFT) return letGo();
        if (vy < 0) up();
        else down();
      },
      onPanResponderTerminate: letGo,
    });
  });
  return { panHandlers, style: { transform: [{ translateY: y }] } };
}
