import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** The direction in which the number moves. */
export const DIRECTION = { INCREMENT: 'increment', DECREMENT: 'decrement', STABLE: 'stable' } as const;

type Direction = (typeof DIRECTION)[keyof typeof DIRECTION];

const DURATION = 100;

function run(animation: Animated.Value, from: number, to: number, rest = to) {
  animation.setValue(from);
  Animated.timing(animation, {
    toValue: to,
    duration: DURATION,
    easing: Easing.ease,
    useNativeDriver: NATIVE_DRIVER,
  }).start(({ finished }) => finished && animation.setValue(rest));
}

/** Moves a stepper's parts when its value changes: 0 and 2 are out of sight, 1 is in place. */
export function useAddButtonAnimation(value: number) {
  const [leftButtonAnimation] = useState(() => new Animated.Value(value > 0 ? 1 : 0));
  const [rightButtonAnimation] = useState(() => new Animated.Value(value > 0 ? 1 : 0));
  const [centerAnimation] = useState(() => new Animated.Value(0));
  const [isSteppedUp, setIsSteppedUp] = useState(value > 0);
  const [counterDirection, setCounterDirection] = useState<Direction>(DIRECTION.STABLE);
  const previousValue = useRef(value);

  useEffect(() => {
    const previous = previousValue.current;
    if (value === previous) return;
    previousValue.current = value;

    const sides = [leftButtonAnimation, rightButtonAnimation];
    if (previous <= 0) for (const side of sides) run(side, 0, 1);
    else if (value <= 0) for (const side of sides) run(side, 1, 2, 0);
    run(centerAnimation, 0, 2, 0);

    setCounterDirection(value > previous ? DIRECTION.INCREMENT : DIRECTION.DECREMENT);
    const timer = setTimeout(() => {
      setCounterDirection(DIRECTION.STABLE);
      setIsSteppedUp(value > 0);
    }, DURATION);
    return () => clearTimeout(timer);
  }, [value, leftButtonAnimation, rightButtonAnimation, centerAnimation]);

  return {
    leftButtonAnimation,
    rightButtonAnimation,
    centerAnimation,
    /** The buttons stay until they have slid out. */
    showLeftRightButtons: value > 0 || isSteppedUp,
    counterDirection,
  };
}
